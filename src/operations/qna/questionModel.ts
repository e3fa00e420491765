import type { AnswerStatus as AnswerStatusName } from '#/__generated__/QnaFragment.graphql';
import { GOLD_EMOTIONS } from '#/rules';

/** The answer emotions in the order in which they are offered. */
export const Emotion = {
  KISS: 'KISS',
  WINK: 'WINK',
  QUESTION: 'QUESTION',
  SAD: 'SAD',
  SIGH: 'SIGH',
  DEVIL: 'DEVIL',
  JOKE: 'JOKE',
  FRESH: 'FRESH',
  SHAME: 'SHAME',
  DISGUST: 'DISGUST',
  SULK: 'SULK',
  ANGRY: 'ANGRY',
} as const;
export type Emotion = keyof typeof Emotion;

/** The text key of an emotion's caption. */
export const emotionCaptionKey = (emotion: Emotion) =>
  `emotionDay.${emotion.toLowerCase() as Lowercase<Emotion>}` as const;

export const isGoldEmotion = (emotion: Emotion) => GOLD_EMOTIONS.some((gold) => gold === emotion);

/** Follows an emotion's caption, so each begins with a blank. */
export const EMOTION_EMOJI: Record<Emotion, string> = {
  KISS: ' 💋',
  WINK: ' 💕',
  QUESTION: ' 🤔',
  SAD: ' 💦',
  SIGH: ' 🌧',
  DEVIL: ' 🔥',
  JOKE: ' 👅',
  FRESH: ' 🌟',
  SHAME: ' \u2668\uFE0F',
  DISGUST: ' 🤮',
  SULK: ' 💨',
  ANGRY: ' ',
};

/** Texts come from the server and from drafts: one outside the twelve counts as no emotion. */
export const convertEmotionToEnum = (text?: string | null): Emotion | undefined =>
  Object.values(Emotion).find((emotion) => emotion === text);

/** Who has answered, seen from the signed-in user. */
export const AnswerStatus = {
  NOBODY: 'NOBODY',
  ONLY_ME: 'ONLY_ME',
  ONLY_PARTNER: 'ONLY_PARTNER',
  BOTH: 'BOTH',
} as const satisfies Record<AnswerStatusName, AnswerStatusName>;
export type AnswerStatus = AnswerStatusName;

export const QNA_FETCH_COUNT = 20;
