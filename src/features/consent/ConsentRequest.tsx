/*
 * Draws the page that explains why consent is needed and offers the way to the form. It holds no
 * state: the parent says whether a form is under way and what the buttons do. Whether `onClose` is
 * given decides between two buttons side by side and a single one to confirm.
 */
import { useTranslation } from 'react-i18next';
import { Platform, ScrollView, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { SubHeader } from '#/ui/headers/SubHeader';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography, type TypographyProps } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { Picture } from '#/ui/views/Picture';

type Props = {
  /**
   * Puts both buttons into their loading state, so closing shows as busy along with confirming
   * while the form is being fetched or is open.
   */
  isBusy: boolean;
  onConfirm: () => void;
  /** Without it there is no way past the request. */
  onClose?: () => void;
};

export function ConsentRequest({ isBusy, onConfirm, onClose }: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    <BackgroundImageView edges={['top']} style={{ backgroundColor: colors.mono200 }}>
      <SubHeader title={LOGOTYPES.PAIRLO_LOGO} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.title}>
          <FixedText variant="title3Bold">{t('consent.title')}</FixedText>
        </View>
        <Picture source={IMAGES.GDPR_REQUEST} style={styles.picture} />
        <View style={styles.explanation}>
          <FixedText variant="body1Regular">{t('consent.descriptionTop')}</FixedText>
          <FixedText variant="body1Regular">{t('consent.descriptionBottom')}</FixedText>
        </View>
        {onClose ? (
          <View style={styles.buttons}>
            <Button
              size="medium"
              variant="outlined"
              width={150}
              title={t('common.close')}
              isLoading={isBusy}
              onPress={onClose}
            />
            <Button
              size="medium"
              width={150}
              title={t('common.confirm')}
              isLoading={isBusy}
              onPress={onConfirm}
            />
          </View>
        ) : (
          <View style={styles.buttons}>
            <Button title={t('common.confirm')} isLoading={isBusy} onPress={onConfirm} />
          </View>
        )}
      </ScrollView>
    </BackgroundImageView>
  );
}

/** Keeps its size whatever the phone's font scale, as all of it must be read. */
function FixedText(props: TypographyProps) {
  // The fixed values come after the spread, so a caller's props can't switch font scaling back on.
  // The line break strategy has an effect on iOS only.
  return <Typography {...props} allowFontScaling={false} lineBreakStrategyIOS="hangul-word" />;
}

/**
 * `flexGrow` lets a short body fill the screen, where `space-between` spreads its parts; a body
 * taller than the screen scrolls instead. In the 350 wide row two buttons of 150 leave 50, which
 * `space-evenly` splits into three gaps of about 17. On a screen 320 wide `maxWidth` narrows the
 * row, and the gaps shrink to about 7.
 */
const styles = {
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 15,
  },
  title: { width: Platform.OS === 'android' ? 280 : 320, minHeight: 60, justifyContent: 'center' },
  picture: { width: 170, height: 170 },
  explanation: { width: 300, marginVertical: 20, paddingVertical: 10, gap: 20 },
  buttons: {
    width: 350,
    maxWidth: '100%',
    marginBottom: 40,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
} as const;
