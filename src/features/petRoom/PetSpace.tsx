import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PetSpaceObjetFragment$key } from '#/__generated__/PetSpaceObjetFragment.graphql';
import { ObjetType } from '#/operations/petSpace/objetType';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { APP_MAX_WIDTH, PET_SPACE_BASE_WIDTH } from '#/ui/layout';
import { OBJET_DEFAULT_IMAGES } from '#/ui/pictures/images';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BottomTextBox } from './BottomTextBox';
import { BottomTextBoxContainer } from './BottomTextBoxContainer';
import { PetSpaceDefaultObjet, PetSpaceObjet, type Status } from './PetSpaceObjet';
import { PET_SPACE_OBJET_LAYOUT } from './petSpaceLayout';
import { RoomProvider, useRoom } from './roomContext';

type ObjetKey = PetSpaceObjetFragment$key | null;
export type PositionEntry = { position: ObjetType; fragmentKey: ObjetKey };

type Props = {
  /** What stands where; of two entries for one position the first counts. */
  fragmentKeys: readonly PositionEntry[];
  editingObjetPosition?: ObjetType;
  /** What is tried out at the edited position. */
  editingObjetFragmentKey?: ObjetKey;
  isPreviewMode?: boolean;
  previewWidth?: number;
  /** Counts outside of preview mode only. */
  maxWidth?: number;
  onFloorLoad?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands before everything in the room. */
  children?: ReactNode;
};

/** The couple's room, as wide as it may be. */
export function PetSpace({
  fragmentKeys,
  editingObjetPosition,
  editingObjetFragmentKey = null,
  isPreviewMode = false,
  previewWidth = 250,
  maxWidth = APP_MAX_WIDTH,
  onFloorLoad,
  style,
  children,
}: Props) {
  const { colors } = usePairloTheme().theme.main;
  const fullWidth = useDimensions().width;
  const width = Math.min(fullWidth, isPreviewMode ? previewWidth : maxWidth);
  const aspectRatio = width / PET_SPACE_BASE_WIDTH;

  const objetAt = (position: ObjetType) => {
    const entry = fragmentKeys.find((one) => one.position === position);
    if (entry && position === editingObjetPosition) return editingObjetFragmentKey;
    return entry?.fragmentKey ?? null;
  };
  const getStatus = (position: ObjetType): Status => {
    if (!editingObjetPosition) return 'NORMAL';
    return position === editingObjetPosition ? 'HIGHLIGHT' : 'TRANSLUCENT';
  };

  return (
    <RoomProvider value={{ aspectRatio, isPreviewMode }}>
      {/* Sprites lay themselves out once, so another size needs another room. */}
      <View key={aspectRatio} style={[styles.room, { width }, style]}>
        {Object.values(ObjetType).map((position) => (
          <Position
            key={position}
            position={position}
            fragmentKey={objetAt(position)}
            status={getStatus(position)}
            onLoad={position === ObjetType.FLOOR ? onFloorLoad : undefined}
          />
        ))}
        {width < fullWidth && (
          <View
            pointerEvents="none"
            style={[
              styles.outerWalls,
              { borderColor: colors.ink },
              getStatus('WALL_PAPER') === 'TRANSLUCENT' && styles.pale,
            ]}
          />
        )}
        {children}
      </View>
    </RoomProvider>
  );
}

type PositionProps = PositionEntry & { status: Status; onLoad?: () => void };

function Position({ position, fragmentKey, status, onLoad }: PositionProps) {
  const { aspectRatio } = useRoom();
  const { width, height, ...place } = PET_SPACE_OBJET_LAYOUT[position];
  const frame = { width: width * aspectRatio, height: height * aspectRatio };
  const scaled = Object.entries(place).map(([edge, distance]) => [edge, distance * aspectRatio]);
  const style = [styles.placed, Object.fromEntries(scaled)];

  if (fragmentKey)
    return (
      <PetSpaceObjet
        fragmentKey={fragmentKey}
        status={status}
        onLoad={onLoad}
        {...frame}
        style={[style, position === ObjetType.FLOOR && styles.floor]}
      />
    );
  return (
    position === ObjetType.FLOOR && (
      <PetSpaceDefaultObjet
        source={OBJET_DEFAULT_IMAGES.FLOOR}
        onLoad={onLoad}
        {...frame}
        style={style}
      />
    )
  );
}

type SlotProps = { children: ReactElement<{ aspectRatio?: number }> };

/** Where the pet stands. Tells its child how large the room is drawn. */
function PetBox({ children }: SlotProps) {
  const { aspectRatio } = useRoom();
  const size = 150 * aspectRatio;
  return (
    <View
      style={[
        styles.pet,
        { width: size, height: size, left: 110 * aspectRatio, bottom: 146 * aspectRatio },
      ]}
    >
      {cloneElement(children, { aspectRatio })}
    </View>
  );
}

/** For what finds its own place in the room: tells its child how large the room is drawn. */
function OverLayer({ children }: SlotProps) {
  const { aspectRatio } = useRoom();
  return cloneElement(children, { aspectRatio });
}

PetSpace.PetBox = PetBox;
PetSpace.OverLayer = OverLayer;
PetSpace.BottomTextBoxContainer = BottomTextBoxContainer;
PetSpace.BottomTextBox = BottomTextBox;

const styles = {
  room: { aspectRatio: 0.75, alignSelf: 'center' },
  placed: { position: 'absolute' },
  // From the eaves down, where the screen's edges don't end the house.
  outerWalls: {
    position: 'absolute',
    top: '9%',
    bottom: 0,
    left: -1,
    right: -1,
    borderLeftWidth: 1.5,
    borderRightWidth: 1.5,
  },
  pale: { opacity: 0.3 },
  // Without it a hairline of the wall can shine through below a floor.
  floor: { marginBottom: -1 },
  pet: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
} as const;
