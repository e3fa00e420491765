/*
 * Plays the waking of the pet in a popup: a stone that can be pressed once, then the pet and the
 * words fading in, and at last a confirm button. One flag, isBroken, drives it all. It starts the
 * sprite sheet's run, releases both Appearing blocks and, by way of useSettled, lets the button
 * in. The scene is mounted inside the popup and keeps the flag itself, so the caller only says
 * whether the popup is visible and hears of the confirmation.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PetInfoFragment$key } from '#/__generated__/PetInfoFragment.graphql';
import { PetSpriteBox } from '#/features/pet/PetSpriteBox';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useDimensions } from '#/ui/hooks/useDimensions';
import { useSettled } from '#/ui/hooks/useSettled';
import {
  APP_MAX_WIDTH,
  DEFAULT_INSET_BOTTOM,
  HEADER_HEIGHT,
  PET_SPACE_BASE_WIDTH,
} from '#/ui/layout';
import { UNLOCK_SPRITES } from '#/ui/pictures/dormant';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { SPRITE_IMAGES } from '#/ui/pictures/sprites';
import { PopupModal } from '#/ui/popups/PopupModal';
import { LoopingSprite } from '#/ui/sprites/LoopingSprite';
import { SpriteSheet, type SpriteSheetHandle } from '#/ui/sprites/SpriteSheet';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { FittedColumn, Rest, Space } from '#/ui/views/FittedColumn';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { Picture } from '#/ui/views/Picture';
import { commonUtils } from '#/utils/commonUtils';

const { haptics } = commonUtils;
const { UNLOCK } = UNLOCK_SPRITES;

/**
 * Used for the fade of pet and words and also for the wait before the button, so that the two stay
 * in step when this number changes.
 */
const APPEARING_MS = 700;
/** Logotype, texts and button, with air between them; a low screen has a smaller stone. */
const HEIGHT_BESIDE_STONE = 330;

type SceneProps = {
  petFragmentKey: PetInfoFragment$key;
  /** Once the pet is awake. */
  onPress: () => void;
};

/** A stone that breaks at a touch, with the pet inside. */
export function DormantUnlockModal({ isVisible, ...props }: SceneProps & { isVisible: boolean }) {
  const { t } = useTranslation();
  const { colors } = usePairloTheme().theme.main;
  return (
    <PopupModal
      visible={isVisible}
      label={t('dormant.unlockAvailableTitle')}
      shade={colors.paper}
      isContentWhole
      isWide
    >
      <UnlockScene {...props} />
    </PopupModal>
  );
}

/** Lives as long as the popup shows, so that each waking begins with the whole stone. */
function UnlockScene({ petFragmentKey, onPress }: SceneProps) {
  const { t } = useTranslation();
  const window = useDimensions();
  // The stone is as wide as the window unless the height left over is less. A window of 390 by 844
  // leaves 514 and gives a stone of 390; one of 375 by 667 leaves 337, which is then the size.
  const size = Math.min(window.width, window.height - HEIGHT_BESIDE_STONE);
  const { top, bottom } = useSafeAreaInsets();
  // Handle to the stone's sprite sheet, whose animation is started by a call and not by a prop.
  const player = useRef<SpriteSheetHandle>(null);
  // Goes from false to true and never back; a whole stone comes only with a new mount of the
  // scene.
  const [isBroken, setIsBroken] = useState(false);
  // Follows isBroken by way of the 700 ms wait. The confirm button hangs on this and not on
  // isBroken, so that nobody can close the popup before the pet is to be seen.
  const isAwake = useSettled(isBroken, APPEARING_MS);

  const breakStone = () => {
    // A broken stone ignores further presses, so neither the animation nor the haptic knock is
    // started again.
    if (isBroken) return;
    setIsBroken(true);
    // Plays with the frame rate that belongs to the sprite. If the sheet has not been mounted, the
    // call is skipped and the pet still appears, since that depends on the flag alone.
    player.current?.play({ type: 'basic', fps: UNLOCK.fps });
    haptics.impactAsync(haptics.ImpactFeedbackStyle.Heavy);
  };

  // The pet is laid out before the stone and taken out of the flow, so the stone is drawn over it
  // and sets the place. An inset of 0 at the top or bottom falls back to a fixed margin, and the
  // button's box keeps its 50 points of height while it is still empty, so nothing jumps when the
  // button comes.
  return (
    <BackgroundImageView edges={['left', 'right']} style={styles.paper}>
      <FittedColumn minHeight={size + HEIGHT_BESIDE_STONE}>
        <Picture
          source={LOGOTYPES.PAIRLO_LOGO}
          resizeMode="contain"
          style={[styles.logo, { marginTop: top || HEADER_HEIGHT }]}
        />
        <Space height={30} />
        <View style={{ width: size, height: size }}>
          <Appearing isStarted={isBroken} style={styles.pet}>
            <PetSpriteBox
              disabled
              petBoxStatus="showPet"
              petStatus="status2"
              fragmentKey={petFragmentKey}
              // Its feet stay behind the stone's rim.
              size={220}
              aspectRatio={size / PET_SPACE_BASE_WIDTH}
            />
            <View style={styles.hearts}>
              <LoopingSprite sprite={SPRITE_IMAGES.PET_INTERACTION_DEFAULT} width={size} />
            </View>
          </Appearing>
          <Touchable
            activeOpacity={1}
            disabled={isBroken}
            onPress={breakStone}
            aria-label={t('dormant.unlockAvailableDesc')}
          >
            <SpriteSheet ref={player} {...UNLOCK} width={size} />
          </Touchable>
        </View>
        <Space height={40} />
        <Appearing isStarted={isBroken} style={styles.words}>
          <Typography variant="title3Bold" role="heading">
            {t('dormant.petUnlockTitle')}
          </Typography>
          <Typography variant="body1Regular">{t('dormant.petUnlockDescription')}</Typography>
        </Appearing>
        <Space height={32} />
        <Rest />
        <View style={[styles.button, { marginBottom: bottom || DEFAULT_INSET_BOTTOM }]}>
          {isAwake && (
            <OpacityAnimatedView duration={200}>
              <Button title={t('common.confirm')} onPress={onPress} />
            </OpacityAnimatedView>
          )}
        </View>
      </FittedColumn>
    </BackgroundImageView>
  );
}

type AppearingProps = { isStarted: boolean; style: StyleProp<ViewStyle>; children: ReactNode };

/** Keeps its place free until it comes. */
function Appearing({ isStarted, style, children }: AppearingProps) {
  // The children are mounted from the start and only their fade is held back, which is what keeps
  // their space. Until then they are hidden from screen readers, which would otherwise read out
  // the pet and the words before the stone is broken.
  return (
    <View aria-hidden={!isStarted} style={style}>
      <OpacityAnimatedView
        duration={APPEARING_MS}
        shouldStopAnimation={!isStarted}
        style={styles.appearing}
      >
        {children}
      </OpacityAnimatedView>
    </View>
  );
}

const styles = {
  paper: { width: '100%', maxWidth: APP_MAX_WIDTH, alignSelf: 'center' },
  logo: { width: 120, height: 50 },
  pet: { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' },
  appearing: { alignItems: 'center', justifyContent: 'center', gap: 18 },
  hearts: { position: 'absolute', bottom: 15 },
  words: { paddingHorizontal: 20 },
  button: { height: 50, justifyContent: 'center' },
} as const;
