/*
 * Lays out the warning page for leaving and takes the user through it: entrance tracked,
 * consequences shown, a confirmation asked, then the parting itself. The caller supplies the texts
 * and events, while useParting does the work and reports whether it is still running. Nothing is
 * sent until the destructive button in the alert is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import type { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { Alert } from '#/platform/alert';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SubHeader } from '#/ui/headers/SubHeader';
import { LoadingView } from '#/ui/loading/LoadingView';
import { ICONS } from '#/ui/pictures/icons';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { Typography } from '#/ui/text/Typography';
import type { TypographyVariant } from '#/ui/theme/typography';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { useParting } from './useParting';

type Props = {
  headerTitle: string;
  question: string;
  text: string;
  textVariant: TypographyVariant;
  buttonTitle: string;
  /**
   * Optional; when it is left out, ButtonPair receives undefined as its width.
   */
  buttonWidth?: number;
  /** Asked once more before anything happens. */
  alert: { title: string; message: string };
  enterEvent: EventKey;
  /**
   * Handed to useParting, for what the caller wants done after the parting, such as tracking it.
   */
  onParted: () => void;
};

/** A last look at the two before one of them leaves. */
export function PartingTemplate({
  headerTitle,
  question,
  text,
  textVariant,
  buttonTitle,
  buttonWidth,
  alert,
  enterEvent,
  onParted,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // part is called from the alert alone, and isParting shows the loading view while it runs.
  const [part, isParting] = useParting(onParted);
  const goBack = () => navigation.goBack();

  // An effect event reads the current enterEvent without being a dependency, so the empty list is
  // enough and a new render does not track the entrance again.
  const tellEntrance = useEffectEvent(() => track(enterEvent));
  useEffect(() => tellEntrance(), []);

  // The page's own button leads only to this question. Its title is repeated on the destructive
  // choice, so the user confirms the same words they pressed. Cancelable lets Android users
  // dismiss it by tapping outside or going back, which changes nothing.
  const ask = () =>
    Alert.alert(
      alert.title,
      alert.message,
      [
        { text: t('common.cancel'), style: 'cancel' },
        { text: buttonTitle, style: 'destructive', onPress: part },
      ],
      { cancelable: true },
    );

  // Leaving goes to the left button and cancelling to the right; the latter shares goBack with the
  // header. Rest takes the spare height and so keeps the buttons near the bottom.
  return (
    <BackgroundImageView edges={['top', 'left', 'right']}>
      <SubHeader title={headerTitle} leftIcon={ICONS.BACK} onPressLeft={goBack} />
      <FittedColumn minHeight={480}>
        <Space height={80} />
        <Typography variant="title1Bold" role="heading" style={styles.question}>
          {question}
        </Typography>
        <Space height={28} />
        <LoopingSprite sprite={SPRITE_IMAGES.COUPLE_DISCONNECT} width={200} />
        <Space height={12} />
        <Typography variant={textVariant}>{text}</Typography>
        <Rest />
        <ButtonPair
          width={buttonWidth}
          left={{ title: buttonTitle, onPress: ask }}
          right={{ title: t('common.cancel'), onPress: goBack }}
        />
        <Space height={72} />
      </FittedColumn>
      <LoadingView visible={isParting} />
    </BackgroundImageView>
  );
}

/**
 * The minimum height reserves room for the question, so a shorter one does not move the sprite up.
 */
const styles = { question: { paddingHorizontal: 28, minHeight: 60 } } as const;
