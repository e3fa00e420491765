import { MOODS } from '../figures/moods.ts';
import { emotionEffect, pobby } from '../figures/pobby.ts';
import { SQUARE, sheet, still } from '../picture.ts';
import * as currencies from '../screens/currencies.ts';
import * as paper from '../screens/paper.ts';

type Emotion = {
  mood: keyof typeof MOODS;
  columns: number;
  backAndForth?: boolean;
  played?: number;
};
const EMOTIONS: Record<string, Emotion> = {
  Kiss: { mood: 'kiss', columns: 5, backAndForth: true },
  Wink: { mood: 'wink', columns: 7, played: 6 },
  Question: { mood: 'question', columns: 4 },
  Sad: { mood: 'sad', columns: 3 },
  Sigh: { mood: 'sigh', columns: 6 },
  Devil: { mood: 'devil', columns: 4 },
  Joke: { mood: 'joke', columns: 8, backAndForth: true },
  Fresh: { mood: 'fresh', columns: 6 },
  Shame: { mood: 'shame', columns: 6 },
  Disgust: { mood: 'disgust', columns: 7 },
  Sulk: { mood: 'sulk', columns: 6, backAndForth: true },
  Angry: { mood: 'angry', columns: 6, backAndForth: true },
};

/** The daily question and its answers. */
export const files = [
  still('images/sprites/emotion/emotionBasic0', SQUARE, 68, () => pobby()),
  ...Object.entries(EMOTIONS).flatMap(([name, { mood, ...motion }]) => [
    still(`images/emotion/emotion${name}0`, SQUARE, 67, () => pobby(MOODS[mood])),
    sheet(`emotion/emotion${name}`, 88, { ...motion, draw: (t) => pobby(MOODS[mood], t) }),
  ]),
  sheet('emotion/emotionBackground1', 100, { columns: 5, draw: emotionEffect }),
  still('images/blurImage', [375, 100], 375, paper.hiddenAnswer),
  still('images/rewardAdDouble', [86, 40], 86, currencies.adButton),
];
