import { useTranslation } from 'react-i18next';
import type { QnaFragment$key } from '#/__generated__/QnaFragment.graphql';
import { supportedLocaleCodes, systemLocale } from '#/locales/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { ICONS } from '#/ui/pictures/icons';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { QuestionBox, type QuestionBoxProps } from './QuestionBox';
import { useQuestionTranslation } from './useQuestionTranslation';

type Props = Omit<QuestionBoxProps, 'questionInfo' | 'renderTrailingNumberBox'> & {
  qnaFragmentRef: QnaFragment$key;
};

export function QuestionTranslationBoxOrganizer({ qnaFragmentRef, ...props }: Props) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const translation = useQuestionTranslation(qnaFragmentRef);
  const { isTranslated, isLoading, translationError } = translation;

  const label = isTranslated
    ? t('question.viewOriginalQuestion')
    : isLoading
      ? t('question.translationInProgress')
      : t('question.translateQuestion');

  return (
    <>
      <QuestionBox
        {...props}
        questionInfo={translation.questionInfo}
        questionTitleOptions={{
          ...props.questionTitleOptions,
          isUnsupportedLanguage:
            isTranslated && supportedLocaleCodes.every((code) => code !== systemLocale),
        }}
        renderTrailingNumberBox={() => (
          <Touchable
            activeOpacity={0.5}
            hitSlop={30}
            onPress={translation.handleToggleTranslate}
            style={styles.toggle}
          >
            <Picture source={ICONS.MID_POINT} style={styles.point} />
            <Typography variant="body3Regular" style={{ color: mono500 }}>
              {label}
            </Typography>
          </Touchable>
        )}
      />
      {translationError && (
        <PopupModal visible label={translationError.title}>
          <ConfirmPopupBox
            title={translationError.title}
            description={translationError.message}
            onPressConfirm={translation.handleResetError}
          />
        </PopupModal>
      )}
    </>
  );
}

const styles = {
  toggle: { flexDirection: 'row', alignItems: 'center' },
  point: { width: 10, height: 10 },
} as const;
