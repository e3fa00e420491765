/*
 * Fills BasicHeader with a left and a right side chosen from optional props. SubHeader takes out
 * what the title and the right side need and hands the rest to LeftSide. That one settles on a
 * left icon, a lone back icon, a blank, or a row with both counters and perhaps a back icon before
 * them.
 */
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { IconButton } from '#/ui/buttons/IconButton';
import { MineralAnimatedInfoBox } from '#/ui/currency/MineralAnimatedInfoBox';
import { IMAGES } from '#/ui/pictures/images';
import { BasicHeader, type BasicHeaderProps } from './BasicHeader';

type Props = Pick<BasicHeaderProps, 'title' | 'style' | 'styles'> & {
  leftIcon?: ImageSourcePropType;
  onPressLeft?: () => void;
  leftTintColor?: string;
  /** What the left icon does, for screen readers; "Back" unless told otherwise. */
  leftLabel?: string;
  backIcon?: ImageSourcePropType;
  onPressBackIcon?: () => void;
  /**
   * The counters need this and rubyAmount together.
   */
  pebbleAmount?: number;
  rubyAmount?: number;
  rightIcon?: ImageSourcePropType;
  onPressRight?: () => void;
  rightTintColor?: string;
  rightIconDisabled?: boolean;
  /** What the right icon does, for screen readers; "Close" unless told otherwise. */
  rightLabel?: string;
};

/** The header of every page above the tabs. */
export function SubHeader({
  rightIcon,
  onPressRight,
  rightTintColor,
  rightIconDisabled,
  rightLabel,
  title,
  style,
  styles: own,
  ...left
}: Props) {
  const { t } = useTranslation();
  // Without an icon a blank of 30 by 30 holds the place.
  const right = rightIcon ? (
    <IconButton
      source={rightIcon}
      onPress={onPressRight}
      tintColor={rightTintColor}
      disabled={rightIconDisabled}
      aria-label={rightLabel ?? t('common.close')}
    />
  ) : (
    <View style={styles.blank} />
  );
  return (
    <BasicHeader
      title={title}
      leftElement={<LeftSide {...left} />}
      rightElement={right}
      style={style}
      styles={own}
    />
  );
}

function LeftSide({
  leftIcon,
  onPressLeft,
  leftTintColor,
  leftLabel,
  backIcon,
  onPressBackIcon,
  pebbleAmount,
  rubyAmount,
}: Props) {
  const { t } = useTranslation();
  // Only null and undefined fall back to the translation; an empty label is kept.
  const label = leftLabel ?? t('common.back');
  // The left icon wins: a back icon or amounts passed along with it are not drawn.
  if (leftIcon)
    return (
      <IconButton
        source={leftIcon}
        onPress={onPressLeft}
        tintColor={leftTintColor}
        aria-label={label}
      />
    );

  // Stays undefined without a back icon, in which case the row below starts with the counters.
  const back = backIcon && (
    <IconButton
      source={backIcon}
      onPress={onPressBackIcon}
      aria-label={label}
      style={styles.back}
    />
  );
  // Compared with undefined and not tested for truth, so that an amount of 0 still leads on to the
  // counters.
  if (back && pebbleAmount === undefined) return back;
  if (pebbleAmount === undefined || rubyAmount === undefined) return <View style={styles.blank} />;
  return (
    <View style={styles.row}>
      {back}
      <MineralAnimatedInfoBox amount={pebbleAmount} isHeader style={styles.counter} />
      <MineralAnimatedInfoBox
        amount={rubyAmount}
        source={IMAGES.RUBY}
        isHeader
        style={styles.counter}
      />
    </View>
  );
}

const styles = {
  blank: { width: 30, height: 30 },
  back: { marginRight: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  counter: { minWidth: 75 },
} as const;
