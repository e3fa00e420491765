import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { Picture, type PictureProps } from '#/ui/views/Picture';

export function Logo({ style, ...props }: Partial<PictureProps>) {
  return (
    <Picture
      source={LOGOTYPES.PAIRLO_LOGO}
      resizeMode="contain"
      label="Pairlo"
      {...props}
      style={[styles.logo, style]}
    />
  );
}

const styles = { logo: { width: 120 } } as const;
