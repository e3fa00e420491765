/*
 * Fills the paper popup with an optional moving picture, a heading, a text and one button. The
 * title also serves as the popup's label, and the button does the same as the phone's back button:
 * both call onClose.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '#/ui/buttons/Button';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import type { SpriteRecord } from '#/ui/sprites/SpriteSheet';
import { Typography } from '#/ui/text/Typography';
import { PairloTimeBaseModal } from './PairloTimeBaseModal';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  spriteInfo?: SpriteRecord;
  title: string;
  /**
   * A text that starts with a dash and a space is taken for a list and aligned left, so that its
   * lines begin at one edge. Any other text is centred.
   */
  content: string;
};

/** A notice with one button. */
export function PairloTimeModal({ isOpen, onClose, spriteInfo, title, content }: Props) {
  const { t } = useTranslation();
  return (
    <PairloTimeBaseModal isOpen={isOpen} label={title} onClose={onClose}>
      {spriteInfo && <LoopingSprite sprite={spriteInfo} width={90} />}
      <Typography variant="body1Bold" role="heading" style={styles.title}>
        {title}
      </Typography>
      <Typography
        variant="body2Regular"
        textAlign={content.startsWith('- ') ? 'left' : 'center'}
        style={styles.content}
      >
        {content}
      </Typography>
      <Button title={t('common.confirm')} width={270} onPress={onClose} />
    </PairloTimeBaseModal>
  );
}

const styles = {
  title: { marginTop: 12 },
  content: { marginTop: 10, marginBottom: 22 },
} as const;
