import { mix } from '../kit/colors.ts';

/** The same drawing on pale paper: this could stand here. */
export const faded = (drawing: string) =>
  drawing.replace(/#[0-9a-f]{6}/g, (color) => mix(mix(color, '#c9b8a2', 0.5), '#f6ecdd', 0.62));
