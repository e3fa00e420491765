/*
 * Lets the user pick an emotion from a grid in a sheet at the bottom of the screen and then
 * confirm or cancel. The tentative pick lives here and decides the title, the look of the buttons,
 * the warning and whether confirming is possible; the parent hears of it on confirmation. Neither
 * button hides the sheet by itself: it follows the visible property.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS } from '#/app/analytics/eventNames';
import {
  EMOTION_EMOJI,
  Emotion,
  emotionCaptionKey,
  isGoldEmotion,
} from '#/operations/qna/questionModel';
import { googleAnalytics } from '#/platform/analytics';
import { ButtonPair } from '#/ui/buttons/ButtonPair';
import { SPRITE_EMOTION_BASIC } from '#/ui/pictures/sprites';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { EmotionButtonBox } from './EmotionButtonBox';
import { Paper } from './Paper';

type Props = {
  isPremium: boolean;
  visible: boolean;
  onHide: () => void;
  onCancel: () => void;
  onConfirm: (emotion: Emotion) => void;
};

export function EmotionSelectionSheet({ isPremium, visible, onHide, onCancel, onConfirm }: Props) {
  const { t } = useTranslation();
  const { mono700 } = usePairloTheme().theme.main.colors;
  const { bottom } = useSafeAreaInsets();
  // Outlives the sheet: opened again, it still shows the last pick.
  const [pick, setPick] = useState<Emotion>();
  // Users without premium may still select a gold emotion and see it move, but the confirm button
  // is then disabled and its title says why.
  const isOnlyForGold = !isPremium && pick !== undefined && isGoldEmotion(pick);

  // With no pick all emotions look normal; with one, it stands out and the others fade. A second
  // press on the picked emotion clears it, which brings all of them back to normal.
  const getMode = (candidate: Emotion) => {
    if (!pick) return 'normal';
    return pick === candidate ? 'selected' : 'translucent';
  };
  // The button is disabled without a pick; the check also tells the type system that there is one.
  const onPressConfirm = () => {
    if (!pick) return;
    // Logged on confirmation, so trying out emotions in the grid leaves no event. The flag is sent
    // as the text "true" or "false".
    googleAnalytics.logEvent(ANALYTICS.qna_selectEmotion_press, {
      premium: String(isPremium),
      id: pick,
    });
    onConfirm(pick);
  };

  // The warning line holds a space while nothing is picked, so it keeps its height and the buttons
  // don't jump at the first pick. The margin below them is the larger of the inset and 50, not
  // their sum: an inset of 34 gives 50, one of 60 gives 60.
  return (
    <PopupModal
      visible={visible}
      label={t('sp0403.selectEmotionTitle')}
      shade="#000000b3"
      duration={500}
      isContentWhole
      isWide
      onHide={onHide}
      style={styles.screen}
    >
      <Paper style={styles.sheet}>
        <Typography variant="title1Bold" role="heading">
          {pick ? t(emotionCaptionKey(pick)) + EMOTION_EMOJI[pick] : t('sp0403.selectEmotionTitle')}
        </Typography>
        <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.grid}>
          {Object.values(Emotion).map((candidate) => (
            <EmotionButtonBox
              key={candidate}
              emotionType={candidate}
              emotionImage={SPRITE_EMOTION_BASIC[candidate]}
              mode={getMode(candidate)}
              onPress={() => setPick(pick === candidate ? undefined : candidate)}
            />
          ))}
        </ScrollView>
        <Typography variant="body2Regular" style={{ color: mono700 }}>
          {pick ? t('sp0403.warningDescription') : ' '}
        </Typography>
        <ButtonPair
          left={{ title: t('common.cancel'), onPress: onCancel }}
          right={{
            title: isOnlyForGold ? t('gold.onlyGold') : t('common.confirm'),
            disabled: !pick || isOnlyForGold,
            onPress: onPressConfirm,
          }}
          style={[styles.buttons, { marginBottom: Math.max(bottom, 50) }]}
        />
      </Paper>
    </PopupModal>
  );
}

/**
 * The grid's 330 hold exactly three cells of at least 110. A gap between columns would push the
 * third one to the next row, hence the gap between rows alone.
 */
const styles = {
  screen: { justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '100%',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    paddingTop: 28,
  },
  // Small phones scroll the emotions and keep title and buttons in sight.
  scroll: { flexGrow: 0, flexShrink: 1 },
  grid: {
    width: 330,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 6,
    paddingTop: 10,
    paddingBottom: 14,
  },
  buttons: { gap: 15, marginTop: 12 },
} as const;
