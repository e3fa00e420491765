import { IMAGES } from '#/ui/pictures/images';
import { Picture } from '#/ui/views/Picture';

/** The faint line between two rows of a list. */
export function RowRule({ inset = 0 }: { inset?: number }) {
  return (
    <Picture
      source={IMAGES.DIVIDER}
      tintColor="#efe5d4"
      resizeMode="stretch"
      style={[styles.rule, { left: inset, right: inset }]}
    />
  );
}

const styles = { rule: { position: 'absolute', bottom: -1, width: 'auto', height: 3 } } as const;
