import { useState } from 'react';
import { View } from 'react-native';
import { JoinLater } from '#/app/routes/JoinLater';
import { Rest } from '#/ui/views/FittedColumn';
import { OUTFIT_GUIDE_SIZE, OutfitGuideButton } from './OutfitGuideButton';

const loadMeals = async () =>
  (await import('#/features/petMeal/PetMealOrganizer')).PetMealOrganizer;

/** How the pet gets dressed, and the spoon to feed it. */
export function PetCareRow() {
  const [isLow, setIsLow] = useState<boolean>();
  return (
    <View
      pointerEvents="box-none"
      onLayout={({ nativeEvent: { layout } }) => {
        // Beneath another page it has no height.
        if (layout.height > 0) setIsLow(layout.height < OUTFIT_GUIDE_SIZE);
      }}
      style={[styles.row, isLow && styles.besideChimney, isLow === undefined && styles.unmeasured]}
    >
      <OutfitGuideButton />
      {!isLow && <Rest />}
      <View style={isLow && styles.aboveRoof}>
        <JoinLater load={loadMeals} props={{}} />
      </View>
    </View>
  );
}

/** On a low screen the row takes no height of its own and rises beside the days, up to the countdown. */
const RISE = 28;

const styles = {
  row: {
    zIndex: 1,
    flexGrow: 1,
    flexBasis: RISE,
    maxHeight: OUTFIT_GUIDE_SIZE + 10,
    marginBottom: -RISE,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 12,
  },
  besideChimney: { paddingLeft: 2 },
  // Like smoke over the chimney, clear of the days together.
  aboveRoof: { bottom: 18, marginLeft: -10, transform: [{ scale: 0.76 }] },
  unmeasured: { opacity: 0 },
} as const;
