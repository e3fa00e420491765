/*
 * Shows a pebble and a ruby counter at the left and up to three icons at the right. Amounts and
 * press handlers come from the caller and pass straight through, as no state is kept here. Both
 * counters are the same component; the ruby one is also given its own picture.
 */
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { IconButton } from '#/ui/buttons/IconButton';
import { MineralAnimatedButton } from '#/ui/currency/MineralAnimatedButton';
import { HEADER_HEIGHT } from '#/ui/layout';
import { IMAGES } from '#/ui/pictures/images';

/**
 * Without a source the icon is not drawn, whatever else is set.
 */
type HeaderIcon = {
  source?: ImageSourcePropType;
  onPress?: () => void;
  /** What the icon opens, for screen readers. */
  label?: string;
};

export type MainHeaderProps = {
  pebbleAmount: number;
  rubyAmount: number;
  onPressPebbleBox?: () => void;
  onPressRubyBox?: () => void;
  rightFirstIcon?: HeaderIcon;
  rightSecondIcon?: HeaderIcon;
  rightThirdIcon?: HeaderIcon;
};

export function MainHeader({
  pebbleAmount,
  rubyAmount,
  onPressPebbleBox,
  onPressRubyBox,
  rightFirstIcon,
  rightSecondIcon,
  rightThirdIcon,
}: MainHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <View style={styles.group}>
        <MineralAnimatedButton
          amount={pebbleAmount}
          label={t('common.pebble')}
          onPress={onPressPebbleBox}
        />
        <MineralAnimatedButton
          amount={rubyAmount}
          label={t('common.gem')}
          onPress={onPressRubyBox}
          source={IMAGES.RUBY_ADD}
        />
      </View>
      <View style={styles.group}>
        <RightIcon {...rightFirstIcon} />
        <RightIcon {...rightSecondIcon} />
        <RightIcon {...rightThirdIcon} />
      </View>
    </View>
  );
}

/**
 * Spreading an icon that was left out gives no props, so nothing is drawn and the icons after it
 * close up without a gap.
 */
function RightIcon({ source, onPress, label }: HeaderIcon) {
  return (
    source && (
      <IconButton source={source} onPress={onPress} aria-label={label} style={styles.icon} />
    )
  );
}

/**
 * The bar has no padding of its own: the gap of 10 at the left comes from the group, the one at
 * the right from the last icon's margin.
 */
const styles = {
  bar: {
    alignSelf: 'stretch',
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  group: { paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 10 },
} as const;
