/*
 * Draws the cells of the outfit grid: one for wearing nothing and one for each owned outfit. Both
 * kinds hand their picture, label and chosen state to a shared cell, which adds the marks and the
 * divider. The cells hold no selection of their own; they compare what they are given and report
 * presses to the list.
 */
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, View } from 'react-native';
import { useFragment } from 'react-relay';
import type { CouplePetSkinFragment$key } from '#/__generated__/CouplePetSkinFragment.graphql';
import { couplePetSkinFragment } from '#/operations/couplePetSkin/CouplePetSkin';
import { Touchable } from '#/ui/buttons/Touchable';
import { IMAGES } from '#/ui/pictures/petSkins';
import { Typography } from '#/ui/text/Typography';
import { usePairloTheme } from '#/ui/theme/PairloThemeProvider';
import { Picture } from '#/ui/views/Picture';
import { stringUtil } from '#/utils/stringUtil';

/**
 * Has to equal numColumns of the list in PetSkinListTabOrganizer, or the dividers end up on the
 * wrong cells.
 */
const COLUMNS = 4;

/**
 * The index counts from the start of the whole list, with the default cell included, because the
 * divider is worked out from it.
 */
type DefaultProps = { index: number; isChosen: boolean; onPress: () => void };

export function DefaultPetSkinItemBox(props: DefaultProps) {
  const { t } = useTranslation();
  return <Cell {...props} source={IMAGES.PETSKIN_DEFAULT_ITEM} label={t('petSkin.empty')} />;
}

/**
 * chosenId is undefined when no outfit is selected, and then no owned cell is marked. onPress
 * tells whether this cell was already chosen, which lets the list answer a second press
 * differently.
 */
type OwnedProps = {
  fragmentKey: CouplePetSkinFragment$key;
  index: number;
  chosenId: string | undefined;
  onPress: (isChosen: boolean) => void;
};

export function CouplePetskinItemBoxBox({ fragmentKey, index, chosenId, onPress }: OwnedProps) {
  const { id, isNew, item } = useFragment(couplePetSkinFragment, fragmentKey);
  return (
    <Cell
      index={index}
      source={{ uri: item.thumbnailImgUrl }}
      label={stringUtil.sanitize(item.title)}
      isNew={isNew}
      isChosen={id === chosenId}
      onPress={() => onPress(id === chosenId)}
    />
  );
}

type CellProps = DefaultProps & { source: ImageSourcePropType; label: string; isNew?: boolean };

/**
 * A divider stands at the right edge of each cell except the last of a row. Index 2 gives 3 % 4 =
 * 3 and gets one; index 3 gives 4 % 4 = 0 and gets none. The radio role fits a grid in which one
 * choice replaces another.
 */
function Cell({ index, source, label, isNew = false, isChosen, onPress }: CellProps) {
  const { colors } = usePairloTheme().theme.main;
  return (
    <Touchable
      onPress={onPress}
      aria-label={label}
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={styles.cell}
    >
      <Picture source={source} style={styles.picture} />
      <Typography variant="body4" numberOfLines={2} style={styles.label}>
        {label}
      </Typography>
      {isNew && <Picture source={IMAGES.LABEL_NEW} resizeMode="contain" style={styles.isNew} />}
      {isChosen && <Picture source={IMAGES.CHECK} style={styles.check} />}
      {(index + 1) % COLUMNS !== 0 && (
        <View style={[styles.divider, { backgroundColor: colors.mono300 }]} />
      )}
    </Touchable>
  );
}

/**
 * The marks and the divider are absolute, so showing or hiding them never shifts the picture or
 * the label.
 */
const styles = {
  cell: { height: 100, alignItems: 'center', paddingTop: 8 },
  picture: { width: 48, height: 48 },
  label: { paddingHorizontal: 5, lineHeight: 15 },
  isNew: { position: 'absolute', top: 0, left: 8, width: 24, height: 24 },
  check: { position: 'absolute', top: 0, right: 10, width: 32, height: 32 },
  divider: { position: 'absolute', top: 36, right: 0, width: 1, height: 20 },
} as const;
