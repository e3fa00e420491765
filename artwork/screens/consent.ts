// Asking for consent: what is asked lies open on the table.
import { CALM } from '../figures/moods.ts';
import { pobby } from '../figures/pobby.ts';
import { CORAL, CREAM, DARK, OAK, SAGE, WOOD } from '../kit/colors.ts';
import { fill, move, pen, shadow, solid, thing } from '../kit/ink.ts';
import { write } from '../kit/lettering.ts';
import { all, blob, box } from '../kit/shapes.ts';
import { pointingHand } from './hands.ts';
import { scrawl } from './paper.ts';

/** 300 × 300. Pobby has brought a list that both may read first. */
export function consentRequest(): string {
  const row = (y: number, isTicked: boolean) =>
    all(
      solid([box(-34, y, 22, 22, 5, 0.4)], isTicked ? SAGE : CREAM, { line: 2.4, slip: 0 }),
      isTicked ? pen(`-29,${y + 11} -24,${y + 17}! -13,${y + 1}`, DARK, 4.4) : '',
      scrawl(-3, y + 3, 36, 6, '#dcc9b0'),
      scrawl(-3, y + 14, 24, 5),
    );
  const list = all(
    solid([box(-56, -78, 112, 164, 10, 1.5)], WOOD, { shade: [44, 80, 9] }),
    solid([box(-45, -62, 90, 138, 5, 1)], CREAM, { slip: 0, line: 2.6 }),
    solid([box(-22, -90, 44, 24, 8, 0.6)], OAK),
    row(-34, true),
    row(2, true),
    row(38, false),
  );
  return all(
    shadow(104, 282, 88),
    shadow(230, 282, 56),
    move(-34, 12, 0.92, pobby({ ...CALM, look: 7, tilt: -3 })),
    move(234, 196, 1, list, 6),
  );
}

/** Languages in which the list is lettered; the others see the English one. */
export type ConsentLanguage = 'en' | 'de' | 'fr';
const AGREE: Record<ConsentLanguage, string> = { en: 'Agree', de: 'Zustimmen', fr: 'Accepter' };

/** 315 × 230. Everything on the list is switched on, then comes the button. */
export const consentPurposes = (language: ConsentLanguage) =>
  all(
    fill(blob(157, 117, 150, 108), '#fdeac6', 0.75),
    thing([box(52, 12, 211, 202, 18)], CREAM, { line: 2 }),
    [0, 1, 2].map((i) => {
      const y = 30 + i * 38;
      return all(
        scrawl(70, y + 2, [92, 108, 80][i] ?? 0, 8, '#c9b59d'),
        scrawl(70, y + 15, [118, 92, 104][i] ?? 0, 6),
        thing([box(208, y, 38, 21, 10, 0.4)], '#f9b09d', { line: 1.6, slip: 0 }),
        thing([blob(236, y + 10.5, 8)], CREAM, { line: 1.4, slip: 0 }),
      );
    }),
    fill(box(74, 154, 167, 40, 14, 1), CORAL),
    write(AGREE[language], 157, 161, 21, { color: CREAM, centred: true, width: 2.6 }),
    move(222, 166, 0.62, pointingHand()),
  );
