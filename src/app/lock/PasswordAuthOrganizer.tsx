import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SuspenseOrganizer } from '#/app/errors/SuspenseOrganizer';
import { WayOut } from '#/app/errors/wayOut';
import { branch } from '#/app/routes/branch';
import { TopModal } from '#/platform/TopModal';
import { APP_MAX_WIDTH } from '#/ui/layout';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { useLockStore } from './useLockStore';
import type { PadMode } from './usePad';

export type PasswordAuthHandle = { open: () => void };
type Props = { mode: PadMode; ref: Ref<PasswordAuthHandle> };

/** Most people never lock the app, so the pad comes when it is needed. */
const LockPad = branch(async () => (await import('./LockPad')).LockPad);
// An app that starts locked shows nothing before it.
if (useLockStore.getState().isLock) LockPad.prefetch();

/** Covers the whole app, once opened, until the stored code was entered ("check") or another one set ("new"). */
export function PasswordAuthOrganizer({ mode, ref }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true) }), []);
  if (!isOpen) return null;
  const close = () => setIsOpen(false);
  return (
    <TopModal
      visible
      transparent
      aria-label={t(mode === 'new' ? 'sp0711.headerTitleNew' : 'sp0711.messageCheck')}
      animationType={mode === 'new' ? 'slide' : 'none'}
      // The back button is the pad's own affair.
      onRequestClose={() => {}}
    >
      <View style={styles.column}>
        <BackgroundImageView>
          <WayOut value={mode === 'new' ? close : undefined}>
            <SuspenseOrganizer fallback={null} isWholePage={mode === 'new'}>
              <LockPad mode={mode} onClose={close} />
            </SuspenseOrganizer>
          </WayOut>
        </BackgroundImageView>
      </View>
    </TopModal>
  );
}

const styles = {
  column: { flex: 1, width: '100%', maxWidth: APP_MAX_WIDTH, marginHorizontal: 'auto' },
} as const;
