import {
  type CSSProperties,
  type KeyboardEvent,
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useBack } from '#/platform/backButton';
import { TopModal } from '../TopModal';
import { type CropArea, follow, type Grip, gripOf, wholeWidth } from './cropArea';
import { PHONE } from './look';
import { TextButton } from './TextButton';
import { words } from './words';

const LARGEST_FRAME = 430;
const STEP = 0.05;
const MIDDLE: Grip = { x: 0.5, y: 0.5, span: 1 };
const KEYS: Record<string, Partial<Grip>> = {
  ArrowLeft: { x: 0.5 + STEP },
  ArrowRight: { x: 0.5 - STEP },
  ArrowUp: { y: 0.5 + STEP },
  ArrowDown: { y: 0.5 - STEP },
  '+': { span: 1 + 2 * STEP },
  '=': { span: 1 + 2 * STEP },
  '-': { span: 1 - 2 * STEP },
};

type Props = { picture: HTMLImageElement; onClose: (area?: CropArea) => void };

/** For the browser alone: cuts a square out of a picture that fingers, mouse or keys move below a frame. */
export function CropSheet({ picture, onClose }: Props) {
  useBack(true, () => onClose());
  const window = useWindowDimensions();
  const side = Math.min(window.width, LARGEST_FRAME, window.height - 160);
  const size = { width: picture.naturalWidth, height: picture.naturalHeight };
  const [area, setArea] = useState(() => wholeWidth(size));
  const turn = (from: Grip, to: Grip) => setArea((now) => follow(now, size, from, to));

  const frame = useRef<HTMLDivElement>(null);
  const fingers = useRef(new Map<number, { x: number; y: number }>());
  const placeOf = ({ clientX, clientY }: { clientX: number; clientY: number }) => {
    const { left = 0, top = 0 } = frame.current?.getBoundingClientRect() ?? {};
    return { x: (clientX - left) / side, y: (clientY - top) / side };
  };
  const take = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    fingers.current.set(event.pointerId, placeOf(event));
  };
  const move = (event: PointerEvent) => {
    if (!fingers.current.has(event.pointerId)) return;
    const from = gripOf([...fingers.current.values()]);
    fingers.current.set(event.pointerId, placeOf(event));
    turn(from, gripOf([...fingers.current.values()]));
  };
  const letGo = (event: PointerEvent) => fingers.current.delete(event.pointerId);

  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (KEYS[key]) turn(MIDDLE, { ...MIDDLE, ...KEYS[key] });
  };
  const stage = useRef<HTMLDivElement>(null);
  const onWheel = useEffectEvent((event: WheelEvent) => {
    // Together with Ctrl, the browser would enlarge the page.
    event.preventDefault();
    const at = placeOf(event);
    turn({ ...at, span: 1 }, { ...at, span: Math.exp(-event.deltaY / 500) });
  });
  useEffect(() => {
    const element = stage.current;
    const listener = (event: WheelEvent) => onWheel(event);
    element?.addEventListener('wheel', listener, { passive: false });
    return () => element?.removeEventListener('wheel', listener);
  }, []);

  const scale = side / area.side;
  return (
    <TopModal
      visible
      animationType="fade"
      aria-label={words.cropPhoto}
      onRequestClose={() => onClose()}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the keys work wherever the focus is */}
      <div onKeyDown={onKeyDown} style={page}>
        <Text role="heading" style={styles.title}>
          {words.cropPhoto}
        </Text>
        <div
          ref={stage}
          onPointerDown={take}
          onPointerMove={move}
          onPointerUp={letGo}
          onPointerCancel={letGo}
          style={stageStyle}
        >
          <div ref={frame} style={{ position: 'relative', width: side, height: side }}>
            <img
              src={picture.src}
              alt=""
              draggable={false}
              style={{
                position: 'absolute',
                left: -area.left * scale,
                top: -area.top * scale,
                width: size.width * scale,
                height: size.height * scale,
                maxWidth: 'none',
              }}
            />
            <div style={frameStyle} />
          </div>
        </div>
        <View style={styles.foot}>
          <TextButton label={words.cancel} color={PHONE.white} onPress={() => onClose()} />
          <TextButton label={words.choose} color={PHONE.white} onPress={() => onClose(area)} />
        </View>
      </div>
    </TopModal>
  );
}

const page: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  overflow: 'hidden',
  backgroundColor: 'black',
};
const stageStyle: CSSProperties = {
  display: 'flex',
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  touchAction: 'none',
  cursor: 'grab',
};
/** What will be cut away is darker. */
const frameStyle: CSSProperties = {
  position: 'absolute',
  inset: 0,
  border: '1px solid white',
  boxSizing: 'border-box',
  boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.6)',
  pointerEvents: 'none',
};

const styles = StyleSheet.create({
  title: {
    paddingVertical: 20,
    textAlign: 'center',
    fontFamily: PHONE.font,
    fontSize: 17,
    fontWeight: '600',
    color: PHONE.white,
  },
  foot: { flexDirection: 'row', justifyContent: 'space-between', padding: 30 },
});
