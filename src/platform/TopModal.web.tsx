import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, Modal, type ModalProps, View } from 'react-native';
import { useNoEarlyPress } from './earlyPress';
import { keepTabInside, useFocusReturn } from './focus';

/** The app's popups stand in the page at 9999; one that opens later must not cover this. */
const LAYER = '10000';

export function TopModal({ children, ...props }: ModalProps) {
  return (
    <Modal {...props}>
      <Raised>{children}</Raised>
    </Modal>
  );
}

function Raised({ children }: Pick<ModalProps, 'children'>) {
  const box = useRef<HostInstance>(null);
  useNoEarlyPress(box);
  useFocusReturn();
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const layer = element.closest<HTMLElement>('body > div');
    if (layer) Object.assign(layer.style, { position: 'relative', zIndex: LAYER });
  }, []);
  return (
    <View ref={box} {...({ onKeyDown: keepTabInside } as object)} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
