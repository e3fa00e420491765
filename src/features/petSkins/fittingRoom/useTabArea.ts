import { useDimensions } from '#/ui/hooks/useDimensions';
import { HEADER_HEIGHT } from '#/ui/layout';

const LOWEST = 375;
/** The pet's own width, its badge's, and what stands above and below them. */
const PET = 170;
const BADGE = 50;
const AROUND_PET = 100;

/** How the room is divided. On low screens the pet steps back. */
export const useTabArea = () => {
  const window = useDimensions();
  const height = Math.max(window.width, LOWEST);
  const left = window.height - HEADER_HEIGHT - height - AROUND_PET;
  const petWidth = Math.max(70, Math.min(PET, left));
  return { height, petWidth, badgeWidth: Math.max(30, (BADGE * petWidth) / PET) };
};
