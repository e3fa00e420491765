import type { ImageSourcePropType } from 'react-native';
import { StripSheet } from '#/features/petRoom/StripSheet';
import { Typography } from '#/ui/text/Typography';

type Props = {
  bottomBoxBackgroundSource: ImageSourcePropType;
  isTextDisplay: boolean;
  description: string;
  /** Handed in by the strip that it covers. */
  height?: number;
};

/** What the pet says when it is touched. */
export function RelativeBottomBox({
  bottomBoxBackgroundSource,
  isTextDisplay,
  description,
  height,
}: Props) {
  return (
    <StripSheet source={bottomBoxBackgroundSource} height={height}>
      {isTextDisplay && <Typography variant="body1Bold">{description}</Typography>}
    </StripSheet>
  );
}
