import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MemoSetActiveMutation } from '#/__generated__/MemoSetActiveMutation.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { usePageParams } from '#/app/routes/params';
import { ScreenName } from '#/app/routes/routeNames';
import { MemoBox } from '#/features/memos/MemoBox';
import { TapedMemo } from '#/features/memos/TapedMemo';
import { useMemoChange } from '#/features/memos/useMemoChange';
import { coupleMemoSetActiveUpdater } from '#/operations/coupleMemo/memoUpdaters';
import { memoSetActiveMutation } from '#/operations/memo/Memo';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { LeavablePage } from '#/ui/views/LeavablePage';

/** Shows a memo that has just been written, and offers to hang it up. */
export function MemoConfirmPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { id, author, text } = usePageParams(ScreenName.MEMO_CONFIRM_PAGE);
  const [hangUp, isHangingUp] = useMemoChange<MemoSetActiveMutation>(
    memoSetActiveMutation,
    coupleMemoSetActiveUpdater,
  );

  const [isShared, setIsShared] = useState(false);
  const onShare = () => {
    setIsShared(true);
    track(EventKey.MEMO_SHARE_CLICK, { memo_type: 'memo' });
  };

  return (
    <LeavablePage onLeave={() => navigation.goBack()}>
      <TapedMemo
        tape={<StickingTape />}
        home={{ title: t('sp1304.displayHome'), onPress: () => hangUp(id) }}
        isBusy={isHangingUp}
        onShare={onShare}
      >
        {/* The shared picture has all words, also those that are still fading in. */}
        <MemoBox status="read" memo={text} name={author} confirm={!isShared} />
      </TapedMemo>
    </LeavablePage>
  );
}

function StickingTape() {
  const tape = useRef<SpriteSheetHandle>(null);
  const { MEMO_TAPE } = SPRITE_IMAGES;
  return (
    <SpriteSheet
      {...MEMO_TAPE}
      ref={tape}
      width={85}
      onLoad={() => tape.current?.play({ type: 'basic', fps: MEMO_TAPE.fps })}
    />
  );
}
