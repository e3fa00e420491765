/*
 * Draws a card with a picture, a title, a description and, below them, either the caller's own
 * buttons or one confirm button. It holds no state and neither opens nor closes anything: whoever
 * shows it has to react to onConfirm or to the buttons handed in.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '#/ui/buttons/Button';
import { PopupCard } from '#/ui/popups/PopupCard';
import { Typography } from '#/ui/text/Typography';
import { ObjetImage, type ObjetSource } from './ObjetImage';

type Props = {
  /**
   * An empty text counts as none, so no blank heading with its margin is drawn.
   */
  mainTitle?: string;
  source: ObjetSource;
  title: string;
  description: string;
  /** In place of the one button. */
  renderButtonGroup?: () => ReactElement;
  /**
   * Reaches the confirm button only, so it is not called when renderButtonGroup supplies an
   * element.
   */
  onConfirm?: () => void;
  shouldPlaySpriteImage?: boolean;
};

/** One piece of furniture, with what can be done with it. */
export function ObjetItemPopupBox({
  mainTitle,
  source,
  title,
  description,
  renderButtonGroup,
  onConfirm,
  shouldPlaySpriteImage = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <PopupCard style={styles.card}>
      {mainTitle ? (
        <Typography variant="title3Bold" style={styles.mainTitle}>
          {mainTitle}
        </Typography>
      ) : null}
      <ObjetImage
        source={source}
        width={90}
        height={90}
        shouldPlaySpriteImage={shouldPlaySpriteImage}
      />
      <Typography variant="title3Bold" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body2Regular" style={styles.description}>
        {description}
      </Typography>
      {renderButtonGroup?.() ?? (
        <Button size="medium" title={t('common.confirm')} onPress={onConfirm} />
      )}
    </PopupCard>
  );
}

const styles = {
  card: { paddingVertical: 26, paddingHorizontal: 0 },
  mainTitle: { marginBottom: 20 },
  title: { marginTop: 12, paddingHorizontal: 20 },
  description: { marginTop: 8, marginBottom: 22, paddingHorizontal: 20 },
} as const;
