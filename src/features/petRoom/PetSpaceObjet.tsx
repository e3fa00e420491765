/*
 * Draws what stands at one position of the room, either a still picture or an animated sprite.
 * PetSpaceObjet reads the Relay fragment and picks between the two by the fields its image has,
 * while PetSpaceDefaultObjet takes a ready source. Both put the result into PetSpaceImageBase,
 * which alone handles placement and fading. SpriteObjet needs no fragment key and starts its
 * animation itself once the sheet has loaded.
 */
import { type ReactNode, useRef } from 'react';
import { type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { useFragment } from 'react-relay';
import type {
  PetSpaceObjetFragment$data,
  PetSpaceObjetFragment$key,
} from '#/__generated__/PetSpaceObjetFragment.graphql';
import { spriteOf } from '#/features/pet/spriteOf';
import { petSpaceObjetFragment } from '#/operations/petSpace/PetSpace';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { Picture } from '#/ui/views/Picture';

/**
 * Only TRANSLUCENT changes the drawing here; HIGHLIGHT looks like NORMAL and stands out because
 * the others fade.
 */
export type Status = 'HIGHLIGHT' | 'NORMAL' | 'TRANSLUCENT';

type FrameProps = {
  status?: Status;
  width?: number;
  height?: number;
  /** A picture has come; sprites don't tell. */
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
};

const DEFAULT_SIZE = 150;

/** Holds what stands at one position of the room. */
export function PetSpaceImageBase({
  status = 'NORMAL',
  width = DEFAULT_SIZE,
  height = DEFAULT_SIZE,
  style,
  children,
}: FrameProps & { children: ReactNode }) {
  // The outer box takes the caller's placement and the inner one the size. The caller's style
  // comes last, so an opacity in it would override the fading.
  return (
    <View style={[status === 'TRANSLUCENT' && styles.translucent, style]}>
      <View style={[styles.content, { width, height }]}>{children}</View>
    </View>
  );
}

export function PetSpaceObjet({
  fragmentKey,
  ...frame
}: FrameProps & { fragmentKey: PetSpaceObjetFragment$key }) {
  const { image } = useFragment(petSpaceObjetFragment, fragmentKey);
  // Repeats the defaults of PetSpaceImageBase because the picture needs the numbers too; both must
  // fall back to the same size.
  const { width = DEFAULT_SIZE, height = DEFAULT_SIZE } = frame;
  // What the couple doesn't own yet has another kind of picture, which no room shows.
  if (!('url' in image || 'spriteDetail' in image)) return null;
  return (
    <PetSpaceImageBase {...frame}>
      {'url' in image ? (
        <Picture
          source={{ uri: image.url }}
          resizeMode="contain"
          onLoad={frame.onLoad}
          style={{ width, height }}
        />
      ) : (
        <SpriteObjet sprite={image.spriteDetail} width={width} height={height} />
      )}
    </PetSpaceImageBase>
  );
}

export function PetSpaceDefaultObjet({
  source,
  ...frame
}: FrameProps & { source: ImageSourcePropType }) {
  const { width = DEFAULT_SIZE, height = DEFAULT_SIZE } = frame;
  return (
    <PetSpaceImageBase {...frame}>
      <Picture
        source={source}
        resizeMode="contain"
        onLoad={frame.onLoad}
        style={{ width, height }}
      />
    </PetSpaceImageBase>
  );
}

/**
 * Taken from the generated union, so it follows the fragment when its selection changes.
 */
export type SpriteDetail = Extract<
  PetSpaceObjetFragment$data['image'],
  { spriteDetail: unknown }
>['spriteDetail'];

type SpriteObjetProps = {
  sprite: SpriteDetail;
  width: number;
  /** In the sheet's proportions unless told otherwise. */
  height?: number;
  shouldPlaySpriteImage?: boolean;
};

export function SpriteObjet({
  sprite,
  width,
  height,
  shouldPlaySpriteImage = true,
}: SpriteObjetProps) {
  const player = useRef<SpriteSheetHandle>(null);
  // Runs from onLoad, not during render, because the handle exists only after mounting; the
  // optional call covers a sheet that is gone again.
  const play = () => player.current?.play({ type: 'basic', fps: sprite.fps, loop: true });
  // Another source or row count gives another key, so the sheet is mounted anew and its onLoad can
  // start the new animation. Width and height follow the spread, so the caller's size wins over
  // spriteOf.
  return (
    <SpriteSheet
      key={`${sprite.source}-${sprite.rows}`}
      ref={player}
      {...spriteOf(sprite)}
      width={width}
      height={height}
      onLoad={shouldPlaySpriteImage ? play : undefined}
    />
  );
}

const styles = {
  translucent: { opacity: 0.3 },
  content: { alignItems: 'center' },
} as const;
