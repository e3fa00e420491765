/*
 * Stacks an optional title, a picture and an optional description in a scrolling area of a
 * PopupCard, with the button and whatever renderTextButton returns below it. The parent passes in
 * the texts, the loading state and the handlers, and decides when the card goes. Because the
 * buttons stand outside the scrolling area, they don't scroll away with a long description.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { PopupCard } from './PopupCard';

type Props = {
  /**
   * Left out or empty, it takes no room, and the same holds for the description.
   */
  title?: string;
  source: ImageSourcePropType;
  description?: string;
  /**
   * Only a missing title falls back to the translated confirm label; an empty string is kept,
   * since the check is ?? and not ||.
   */
  buttonTitle?: string;
  isLoading?: boolean;
  onPressConfirm?: () => void;
  /** Drawn under the button, as the quiet way out. */
  renderTextButton?: () => ReactElement;
  /**
   * Comes last among the card's styles, so it overrides the background and the layout set here.
   */
  style?: StyleProp<ViewStyle>;
  styles?: { image?: StyleProp<ImageStyle> };
};

/** A card with a picture and one button. */
export function ConfirmImagePopupBox({
  title,
  source,
  description,
  buttonTitle,
  isLoading,
  onPressConfirm,
  renderTextButton,
  style,
  styles: own,
}: Props) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    <PopupCard style={[styles.card, { backgroundColor: colors.mono150 }, style]}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
      >
        {title ? (
          <Typography variant="body1Bold" style={styles.title}>
            {title}
          </Typography>
        ) : null}
        <Picture source={source} resizeMode="contain" style={[styles.picture, own?.image]} />
        {description ? (
          <Typography variant="body2Regular" style={styles.description}>
            {description}
          </Typography>
        ) : null}
      </ScrollView>
      <Button
        title={buttonTitle ?? t('common.confirm')}
        isLoading={isLoading}
        onPress={onPressConfirm}
      />
      {renderTextButton?.()}
    </PopupCard>
  );
}

/**
 * Both card and scroll may shrink, so on a low screen the scrolling area gives way, while flexGrow
 * 0 keeps short content from stretching it.
 */
const styles = {
  card: { flexShrink: 1, justifyContent: 'space-between', paddingHorizontal: 0 },
  scroll: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center' },
  title: { marginBottom: 12 },
  picture: { width: 340, maxWidth: '100%', height: 222 },
  description: { maxWidth: 299, lineHeight: 19, marginHorizontal: 10, marginVertical: 20 },
} as const;
