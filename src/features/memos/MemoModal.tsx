/*
 * Shows one memo in a popup with a strip of tape over its upper edge. The caller owns the
 * visibility and passes a fragment key, from which the memo is read out of the Relay store.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleMemoFragment$key } from '#/__generated__/CoupleMemoFragment.graphql';
import { getNickname } from '#/operations/couple/partners';
import { coupleMemoFragment } from '#/operations/coupleMemo/CoupleMemo';
import { IMAGES } from '#/ui/pictures/images';
import { PopupModal } from '#/ui/popups/PopupModal';
import { Picture } from '#/ui/views/Picture';
import { MemoBox } from './MemoBox';

type Props = { fragmentKey: CoupleMemoFragment$key; isVisible: boolean; onClose: () => void };

/** The memo from the wall, large enough to read. */
export function MemoModal({ fragmentKey, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  // The fragment is read even while the popup is hidden, so the key must be valid from the first
  // render on.
  const { text, createdAt, writer } = useFragment(coupleMemoFragment, fragmentKey);
  // The duration follows the value isVisible has just taken: 300 on the way in, 400 on the way
  // out.
  return (
    <PopupModal
      visible={isVisible}
      label={t('sp0801.memo')}
      duration={isVisible ? 300 : 400}
      onBack={onClose}
      closesBeside
    >
      <View style={styles.card}>
        <MemoBox status="read" memo={text} name={getNickname(writer)} date={createdAt} />
        <Picture source={IMAGES.MEMO_TAPE} style={styles.tape} />
      </View>
    </PopupModal>
  );
}

/**
 * The tape is 85 high and starts 38 above the card, so its lower 47 lie on the memo.
 */
const styles = {
  card: { alignSelf: 'center', alignItems: 'center' },
  tape: { position: 'absolute', top: -38, width: 85, height: 85 },
} as const;
