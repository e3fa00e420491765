import { fill, move } from '../kit/ink.ts';
import { all, blob } from '../kit/shapes.ts';
import { dressed, type Outfit } from './fitting.ts';

/** Four outfits from the plainest to the rarest, and what the shop shows of them all. */
export type Wardrobe = {
  outfits: Record<string, Outfit>;
  /** 350 × 185, moving. */
  bundle: (t: number) => string;
  /** 143 × 90. */
  thumbnail: () => string;
};

/** Four in a row; the rarest one takes a step forward. */
export const lineUp = (outfits: Outfit[], t: number) =>
  outfits.map((outfit, i) =>
    move(
      [-8, 74, 154, 231][i] ?? 0,
      i === 3 ? 55 : 48 + (i % 2) * 4,
      0.42,
      dressed(outfit, t + i / 4),
    ),
  );

/** 143 × 90. On the banner of a wardrobe; the rarest one stands in front. */
export const thumbnailWith = (patch: string, [left, right, rarest]: [Outfit, Outfit, Outfit]) =>
  all(
    fill(blob(72, 52, 66, 34), patch),
    move(-2, 14, 0.22, dressed(left)),
    move(80, 14, 0.22, dressed(right)),
    move(29, -1, 0.29, dressed(rarest)),
  );
