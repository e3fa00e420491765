import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { type SheetHandle, SpriteStrip } from './SpriteStrip';
import { framesFrom, shiftOf, spriteLayout } from './spriteFrames';

/** One of the app's own sheets: equal frames side by side in one picture. */
export type SpriteRecord = {
  source: ImageSourcePropType;
  rows: number;
  columns: number;
  /** For code that calls `play`; the player doesn't read it. */
  fps: number;
  animations: Record<string, readonly number[]>;
  /** The position in every frame list at which runs start. */
  firstColumn?: number;
};

export type SpriteSheetHandle = {
  play: (run: {
    type: string;
    fps?: number;
    loop?: boolean;
    shouldResetAfterFinish?: boolean;
    onFinish?: () => void;
  }) => void;
  /** Keeps the frame on show. */
  stop: () => void;
  /** Back to the first frame. */
  reset: () => void;
};

export type SpriteSheetProps = Omit<SpriteRecord, 'fps'> & {
  ref?: Ref<SpriteSheetHandle>;
  fps?: number;
  /** Size of one frame on screen. */
  width?: number;
  height?: number;
  frameWidth?: number;
  frameHeight?: number;
  offsetX?: number;
  offsetY?: number;
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Frames count as square where the size of their sheet is unknown. */
const sizeOf = ({ source, columns, rows }: SpriteSheetProps) => {
  const known = typeof source === 'number' ? Image.resolveAssetSource?.(source) : source;
  const { width, height } = { ...known } as { width?: number; height?: number };
  return { width: width || columns, height: height || rows };
};

/** Plays a sheet of frames. It lays itself out once: another sheet needs another `key`. */
export function SpriteSheet(props: SpriteSheetProps) {
  const { ref, source, columns, animations, firstColumn, onLoad, style } = props;
  const strip = useRef<SheetHandle>(null);
  const [{ sheet, frame }] = useState(() => spriteLayout({ ...props, sheet: sizeOf(props) }));
  const offset = { x: props.offsetX ?? 0, y: props.offsetY ?? 0 };
  const shiftsOf = (frames: readonly number[] = []) =>
    framesFrom(frames, firstColumn).map((index) => shiftOf(index, columns, frame, offset));

  useImperativeHandle(ref, () => ({
    play: ({ type, fps = 4, loop = false, shouldResetAfterFinish = false, onFinish }) =>
      strip.current?.play({
        shifts: shiftsOf(animations[type]),
        fps,
        loop,
        shouldResetAfterFinish,
        onFinish,
      }),
    stop: () => strip.current?.stop(),
    reset: () => strip.current?.reset(),
  }));

  const [first] = shiftsOf(Object.values(animations)[0]);
  return (
    <View style={[frame, styles.box, style]}>
      {first && (
        <SpriteStrip ref={strip} source={source} size={sheet} first={first} onLoad={onLoad} />
      )}
    </View>
  );
}

const styles = { box: { overflow: 'hidden' } } as const;
