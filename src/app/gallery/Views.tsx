import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { MineralAnimatedInfoBox } from '#/ui/currency/MineralAnimatedInfoBox';
import { MineralOfferInfoBox } from '#/ui/currency/MineralOfferInfoBox';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { Spinner } from '#/ui/loading/Spinner';
import { IMAGES } from '#/ui/pictures/images';
import { DDayText } from '#/ui/text/DDayText';
import { MarkedText } from '#/ui/text/MarkedText';
import { TypeWriter } from '#/ui/text/TypeWriter';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { Picture } from '#/ui/views/Picture';
import { ProgressBar } from '#/ui/views/ProgressBar';
import { Section, Specimen } from './Specimen';

const TOLD = 'Today the two of you laughed about the same thing. I wrote it down!';

export function Views() {
  const { colors } = usePairloTheme().theme.main;
  const [round, setRound] = useState(0);
  return (
    <>
      <Section title="Moving">
        <Button title="Once more" onPress={() => setRound(round + 1)} />
        <Specimen name="ProgressBar">
          <ProgressBar totalValue={4} currentValue={round % 5} />
        </Specimen>
        <Specimen name="TypeWriter" style={styles.wide}>
          <TypeWriter key={round} text={TOLD} variant="body1Regular" />
        </Specimen>
        <Specimen name="OpacityAnimatedView">
          <OpacityAnimatedView key={round} style={styles.fading}>
            <Picture source={IMAGES.POBBY_NOTIFICATION} style={styles.pobby} />
          </OpacityAnimatedView>
        </Specimen>
        <Specimen name="LoadingAnimation">
          <LoadingAnimation />
        </Specimen>
        <Specimen name="Spinner">
          <Spinner color={colors.mono800} />
        </Specimen>
      </Section>
      <Section title="Counters">
        <Specimen name="MineralAnimatedInfoBox">
          <MineralAnimatedInfoBox amount={round * 87} />
        </Specimen>
        <Specimen name="MineralOfferInfoBox">
          <MineralOfferInfoBox amount={3} />
        </Specimen>
        <Specimen name="rubies, 100 and more">
          <MineralOfferInfoBox amount={100} currencyUsed="ruby" />
        </Specimen>
        <Specimen name="DDayText">
          <DDayText dDay={100 + round} />
        </Specimen>
        <Specimen name="MarkedText">
          <View style={styles.row}>
            <MarkedText variant="body1Regular" markedVariant="body1Bold">
              {'A word <1>stands out</1> here'}
            </MarkedText>
          </View>
        </Specimen>
      </Section>
    </>
  );
}

const styles = {
  wide: { width: '100%' },
  fading: { height: 50 },
  pobby: { width: 66, height: 50 },
  row: { flexDirection: 'row' },
} as const;
