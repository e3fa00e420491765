/*
 * Shows one memo taped to the page, with buttons to share it and to hang it up at home or take it
 * down. The memo is read through its fragment, and its isActive decides which of the two mutations
 * the home button runs. While either one is under way, the buttons are disabled and a loading view
 * is shown.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CoupleMemoFragment$key } from '#/__generated__/CoupleMemoFragment.graphql';
import type { CoupleMemoSetActiveMutation } from '#/__generated__/CoupleMemoSetActiveMutation.graphql';
import type { CoupleMemoUnsetActiveMutation } from '#/__generated__/CoupleMemoUnsetActiveMutation.graphql';
import { MemoBox } from '#/features/memos/MemoBox';
import { TapedMemo } from '#/features/memos/TapedMemo';
import { useMemoChange } from '#/features/memos/useMemoChange';
import { getNickname } from '#/operations/couple/partners';
import {
  coupleMemoFragment,
  coupleMemoSetActiveMutation,
  coupleMemoUnsetActiveMutation,
} from '#/operations/coupleMemo/CoupleMemo';
import {
  coupleMemoSetActiveUpdater,
  coupleMemoUnsetActiveUpdater,
} from '#/operations/coupleMemo/memoUpdaters';
import { LoadingView } from '#/ui/loading/LoadingView';
import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

export function MemoDetailOrganizer({ fragmentKey }: { fragmentKey: CoupleMemoFragment$key }) {
  const { t } = useTranslation();
  const { id, text, isActive, createdAt, writer } = useFragment(coupleMemoFragment, fragmentKey);
  // Both mutations are set up on every render, since hooks must not depend on isActive; the choice
  // between them is made at the button.
  const [hangUp, isHangingUp] = useMemoChange<CoupleMemoSetActiveMutation>(
    coupleMemoSetActiveMutation,
    coupleMemoSetActiveUpdater,
  );
  const [takeDown, isTakingDown] = useMemoChange<CoupleMemoUnsetActiveMutation>(
    coupleMemoUnsetActiveMutation,
    coupleMemoUnsetActiveUpdater,
  );
  // One flag for both directions keeps a second change from being started while the first is
  // running.
  const isBusy = isHangingUp || isTakingDown;

  return (
    <View style={styles.page}>
      <TapedMemo
        tape={<Picture source={IMAGES.MEMO_TAPE} style={styles.tape} />}
        home={
          isActive
            ? { title: t('sp1304.removeHome'), onPress: () => takeDown(id) }
            : { title: t('sp1304.displayHome'), onPress: () => hangUp(id) }
        }
        isBusy={isBusy}
      >
        <MemoBox status="read" memo={text} name={getNickname(writer)} date={createdAt} />
      </TapedMemo>
      <LoadingView visible={isBusy} />
    </View>
  );
}

/**
 * The tape has only a size here, because TapedMemo places and centers whatever tape it is given.
 */
const styles = { page: { flex: 1 }, tape: { width: 85, height: 85 } } as const;
