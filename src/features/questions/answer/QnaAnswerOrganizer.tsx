/*
 * Lays out the page on which an answer is written: a header for going back and saving, then
 * emotion, question, input, letter count and, if wanted, the button for the ad. It keeps no answer
 * of its own: values come in as properties, changes go out through callbacks, and the parent
 * decides when saving is possible. Its one ref serves to keep the end of the page in sight.
 */
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewInstance,
  type TextInputInstance,
} from 'react-native';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { QuestionBoxOrganizer } from '#/features/questions/questionBox/QuestionBoxOrganizer';
import type { Emotion } from '#/operations/qna/questionModel';
import { IconButton } from '#/ui/buttons/IconButton';
import { SubHeader } from '#/ui/headers/SubHeader';
import { ICONS } from '#/ui/pictures/icons';
import { IMAGES } from '#/ui/pictures/images';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { countLetters } from './answerText';
import { LetterCountBox } from './LetterCountBox';
import { QnaEmotionChoiceBox } from './QnaEmotionChoiceBox';
import { QnaInputBox } from './QnaInputBox';

type Props = {
  qnaFragmentRef: QnaFragment$key;
  /**
   * Created by the parent, which can thereby reach the input itself, for instance to move the
   * focus.
   */
  textInputRef: RefObject<TextInputInstance | null>;
  answer: string;
  emotionType?: Emotion;
  /**
   * Passed to the letter count for display. Longer text is not cut here, so onChangeAnswer may
   * deliver more than this.
   */
  textLimit: number;
  autoFocus: boolean;
  editable: boolean;
  rewardAdBtnVisible: boolean;
  /**
   * Disables the save icon and switches its tint, so that it also looks disabled.
   */
  headerRightIconDisabled: boolean;
  onChangeAnswer: (answer: string) => void;
  onPressRewardIcon: () => void;
  /** Missing where the emotion is settled. */
  onPressEmotionIcon?: () => void;
  onPressBack: () => void;
  onPressSave: () => void;
};

export function QnaAnswerOrganizer({
  qnaFragmentRef,
  textInputRef,
  answer,
  emotionType,
  textLimit,
  autoFocus,
  editable,
  rewardAdBtnVisible,
  headerRightIconDisabled,
  onChangeAnswer,
  onPressRewardIcon,
  onPressEmotionIcon,
  onPressBack,
  onPressSave,
}: Props) {
  const { t } = useTranslation();
  const { mono500, mono800 } = usePairloTheme().theme.main.colors;
  const body = useRef<ScrollViewInstance>(null);
  // Runs when the input gets the focus and whenever its content changes size. The input sits near
  // the end of the page, so without this a growing answer would slip out of view behind the
  // keyboard. The optional call covers the time before the scroll view is mounted.
  const scrollToEnd = () => body.current?.scrollToEnd({ animated: true });

  // The padding shrinks the scroll area by the height of the keyboard. With taps persisted as
  // "handled", a press on the emotion or the ad button works at once while the keyboard is open;
  // by default the first tap would just close it. The number shown comes from countLetters, so the
  // limit is measured in its letters rather than in the length of the string.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <SubHeader
        leftIcon={ICONS.BACK}
        onPressLeft={onPressBack}
        title={LOGOTYPES.PAIRLO_LOGO}
        rightIcon={ICONS.CHECK}
        rightIconDisabled={headerRightIconDisabled}
        rightTintColor={headerRightIconDisabled ? mono500 : mono800}
        rightLabel={t('common.save')}
        onPressRight={onPressSave}
      />
      <ScrollView
        ref={body}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        <Typography variant="emotion">{t('sp0401.emotionTitle')}</Typography>
        <QnaEmotionChoiceBox
          emotionType={emotionType}
          emotionSize={68}
          backgroundSize={86}
          onPress={onPressEmotionIcon}
        />
        <QuestionBoxOrganizer
          qnaFragmentRef={qnaFragmentRef}
          isHighlightVisible
          style={styles.question}
        />
        <QnaInputBox
          textInputRef={textInputRef}
          textValue={answer}
          editable={editable}
          autoFocus={autoFocus}
          onChangeText={onChangeAnswer}
          onContentSizeChange={scrollToEnd}
          onFocus={scrollToEnd}
        />
        <LetterCountBox currentLength={countLetters(answer)} maxLength={textLimit} />
        {rewardAdBtnVisible && (
          <IconButton
            source={IMAGES.REWARD_AD_DOUBLE}
            width={86}
            height={40}
            aria-label={t('sp0307.answerRewardedAdRightButtonText')}
            onPress={onPressRewardIcon}
            style={styles.reward}
          />
        )}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * Margins add to the gap: the question gets 6 + 4 = 10 above it. The ad button aligns itself to
 * the end, since children of the column are stretched otherwise.
 */
const styles = {
  page: { flex: 1 },
  body: { paddingTop: 14, paddingHorizontal: 20, paddingBottom: 8, gap: 6 },
  question: { marginTop: 4 },
  reward: { alignSelf: 'flex-end' },
} as const;
