import { lerp } from './shapes.ts';

/** Lines. */
export const INK = '#7b675c';
/** Faces and lettering. */
export const DARK = '#5a4840';
/** The screens' own colour. */
export const PAPER = '#fbf5ea';
/** Lies under every colour. */
export const CREAM = '#fffaf0';
export const BLUSH = '#f1878b';
export const CORAL = '#f98f75';
export const ROSE = '#f6bfb0';
export const SAGE = '#bcd6b2';
export const SKY = '#c5d2f0';
export const SUN = '#ffd98a';
export const WOOD = '#e0be93';
export const OAK = '#c9a67e';
export const SHELL = '#f8ecd4';
export const GREEN = '#a6cf9c';
/** Hills, the further one first. */
export const MEADOW = ['#c5deb8', '#b4d3a8'] as const;
/** The thread that ties two people. */
export const THREAD = '#f4826a';
/** What Pobby is made of. */
export const CLOTH = '#fff1dc';

export function mix(from: string, to: string, share: number): string {
  const channel = (color: string, i: number) => Number.parseInt(color.slice(i, i + 2), 16);
  const mixed = [1, 3, 5].map((i) => Math.round(lerp(channel(from, i), channel(to, i), share)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** The same drawing on pale paper: this could stand here. */
export const faded = (drawing: string) =>
  drawing.replace(/#[0-9a-f]{6}/g, (color) => mix(mix(color, '#c9b8a2', 0.5), '#f6ecdd', 0.62));
