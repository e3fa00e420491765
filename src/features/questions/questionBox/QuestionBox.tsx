import { format } from 'date-fns/format';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useNewFeature } from '#/app/flags/useNewFeature';
import { TextLines } from '#/ui/text/TextLines';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { stringUtil } from '#/utils/stringUtil';
import { BookmarkHighlightedText } from './BookmarkHighlightedText';
import type { QuestionInfo } from './questionInfo';

type QuestionTitleOptions = {
  isSmallTitle?: boolean;
  isLatin?: boolean;
  isTitleCenter?: boolean;
  isUnsupportedLanguage?: boolean;
};

export type QuestionBoxProps = {
  questionInfo: QuestionInfo;
  questionTitleOptions?: QuestionTitleOptions;
  /** Leaves out the line with number and date. */
  isComment?: boolean;
  isHighlightVisible?: boolean;
  renderTrailingNumberBox?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function QuestionBox({
  questionInfo,
  questionTitleOptions = {},
  isComment = false,
  isHighlightVisible = false,
  renderTrailingNumberBox,
  style,
}: QuestionBoxProps) {
  const { t } = useTranslation();
  const { mono500 } = usePairloTheme().theme.main.colors;
  const { isBookmarkAvailable } = useNewFeature().newFeaturesAvailable;
  const title = stringUtil.sanitize(questionInfo.title);

  return (
    <View style={style}>
      <View role="heading" aria-label={title}>
        {isBookmarkAvailable && isHighlightVisible ? (
          <BookmarkHighlightedText
            text={title}
            isHighlighted={questionInfo.isBookmarked}
            isTitleCentered={questionTitleOptions.isTitleCenter}
            variant={questionTitleOptions.isSmallTitle ? 'body2Bold' : 'title3Bold'}
          />
        ) : (
          <PlainTitle title={title} {...questionTitleOptions} />
        )}
      </View>
      {!isComment && (
        <View style={styles.numberLine}>
          <Typography variant="body3Regular" style={{ color: mono500 }}>
            {t('sp0401.questionCount', { question: questionInfo.questionNumber })}
          </Typography>
          <Typography variant="body3Regular" style={{ color: mono500 }}>
            {format(questionInfo.date, 'MMM dd. yyyy')}
          </Typography>
          {renderTrailingNumberBox?.()}
        </View>
      )}
    </View>
  );
}

function PlainTitle({
  title,
  isSmallTitle = false,
  isLatin = false,
  isTitleCenter = false,
  isUnsupportedLanguage = false,
}: QuestionTitleOptions & { title: string }) {
  const text = {
    variant: isSmallTitle ? 'body2Bold' : 'title3Bold',
    textAlign: isTitleCenter ? 'center' : 'left',
    style: [
      styles.balanced,
      isSmallTitle && styles.smallTitle,
      isSmallTitle && isLatin && styles.smallLatinTitle,
      // The app's fonts hold the glyphs of its own languages only.
      isUnsupportedLanguage && styles.systemFont,
    ],
  } as const;

  if (title.includes('\n')) return <TextLines {...text}>{title}</TextLines>;
  const words = title.split(' ').map((word) => `${word} `);
  return (
    <View style={[styles.words, isTitleCenter && styles.centeredWords]}>
      {words.map((word, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word is its place in the title
        <Typography key={index} {...text}>
          {word}
        </Typography>
      ))}
    </View>
  );
}

const styles = {
  words: { flexDirection: 'row', flexWrap: 'wrap' },
  centeredWords: { justifyContent: 'center' },
  // On narrow paper a line breaks once more, and would leave a lonely word.
  balanced: { textWrap: 'balance' } as TextStyle,
  smallTitle: { lineHeight: 25, marginBottom: 4 },
  smallLatinTitle: { lineHeight: 22 },
  systemFont: { fontFamily: 'System' },
  numberLine: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 10 },
} as const;
