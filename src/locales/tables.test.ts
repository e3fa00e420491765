import {
  AD_PEBBLES,
  ADS_A_DAY,
  ANSWER_LIMITS,
  BASIC_RECOVERY_PERIOD,
  BOOKMARK_MAX_LIMIT_COUNT,
  DAILY_PEBBLES,
  HISTORY_DAYS,
  KINLOG_DAYS_AT_ONCE,
  KINLOG_TEXT_LIMITS,
  PET_NAME_LIMIT,
  PREMIUM_RECOVERY_PERIOD,
} from '#/rules';
import english from './en/table';
import { LATIN_LANGUAGES, supportedLocaleCodes } from './i18n';

/** With other numbers than today's, so that a text with one of its own is found. */
jest.mock('#/rules', () => {
  const rules = jest.requireActual('#/rules');
  const changed = JSON.stringify(rules, (_, value) =>
    typeof value === 'number' ? value * 1000 : value,
  );
  return { ...rules, ...JSON.parse(changed) };
});

type Table = Record<string, Record<string, string>>;
type Story = Record<string, Record<string, Record<string, string>>>;
type Lines = Record<string, Record<number, Record<string, string>>>;

const flatten = (table: Table) =>
  Object.entries(table).flatMap(([group, texts]) =>
    Object.entries(texts).map(([name, text]) => ({ key: `${group}.${name}`, text })),
  );

const englishTexts = flatten(english);
const PLURALS = [
  'dateInfo.rightText_one',
  'kinlog.manyScheduleDetails_one',
  'kinlog.triggerNotificationBody_zero',
  'kinlog.triggerNotificationBody_one',
  'kinlog.triggerNotificationBody_other',
  'item.afterUse_one',
  'item.afterUse_other',
];

test('only texts that are counted have plural forms', () => {
  const keys = englishTexts.map(({ key }) => key);
  expect(keys.filter((key) => /_(zero|one|two|few|many|other)$/.test(key))).toEqual(PLURALS);
});

/** The named values and tags of a text. Any other brace is a slip of the pen. */
const marksOf = (text: string) => [...new Set(text.match(/\{\{\w+\}\}|<\/?\d>|[{}]/g))].sort();

const lengthOf = (text: string) => [...text].length;

describe.each(supportedLocaleCodes)('%s', (code) => {
  const texts = flatten(require(`./${code}/table`).default);
  const lines: Lines = require(`./${code}/evolve`).default;

  test('has every text with its named values', () => {
    const isNamelessReview = (key: string) => code === 'tw' && key === 'sp0307.reviewTitle';
    const expected = englishTexts.map(({ key, text }) => [
      key,
      isNamelessReview(key) ? [] : marksOf(text),
    ]);
    expect(Object.fromEntries(texts.map(({ key, text }) => [key, marksOf(text)]))).toEqual(
      Object.fromEntries(expected),
    );
    expect(texts.filter(({ text }) => !text.trim())).toEqual([]);
  });

  test('takes its numbers from the rules', () => {
    const answers = ANSWER_LIMITS[LATIN_LANGUAGES.includes(code) ? 'latin' : 'others'];
    const numbers: Record<string, number[]> = {
      'sp0316.title': [AD_PEBBLES],
      'sp0315.description': [DAILY_PEBBLES],
      'reward.rewardAdListItemDescription': [ADS_A_DAY * AD_PEBBLES],
      'sp0307.answerRewardedAdDescription': [answers.rewardAnswerLimit],
      'sp1001.featureTextLimitDescription': [KINLOG_TEXT_LIMITS.gold, answers.premiumAnswerLimit],
      'sp1001.featureDataRecoverDescription': [BASIC_RECOVERY_PERIOD, PREMIUM_RECOVERY_PERIOD],
      'kinlog.excessCharacters': [KINLOG_TEXT_LIMITS.basic],
      'kinlog.maxSchedules': [KINLOG_DAYS_AT_ONCE],
      'bookmark.limitDesc': [BOOKMARK_MAX_LIMIT_COUNT],
      'couple.emptyHistory': [HISTORY_DAYS],
      'sp0309.description': [PET_NAME_LIMIT],
    };
    // Small ones are words: the fourth tab, the fourth of April.
    const stated = texts
      .map(({ key, text }) => [key, (text.match(/\d+/g) ?? []).map(Number)] as const)
      .filter(([key, found]) => key in numbers || found.some((number) => number > 7))
      .map(([key, found]) => [key, found.toSorted((one, other) => one - other)]);
    expect(Object.fromEntries(stated)).toEqual(numbers);
  });

  test('lets the evolving pet speak as shortly as its box asks', () => {
    const [currentTitle, upgradeTitle, upgradeMessage] = LATIN_LANGUAGES.includes(code)
      ? [68, 48, 122]
      : [22, 18, 44];
    const limits: Record<string, number> = { currentTitle, upgradeTitle, upgradeMessage };
    const said = Object.values(lines).flatMap((levels) => Object.values(levels));
    const entries = said.flatMap((level) => Object.entries(level));
    expect(entries).toHaveLength(105);
    expect(entries.filter(([name, text]) => !text || lengthOf(text) > (limits[name] ?? 0))).toEqual(
      [],
    );
  });

  test('tells the diary’s 48 pages in order, each within its card', () => {
    const story: Story = require(`./${code}/diary`).default;
    const pages = Array.from({ length: 48 }, (_, index) => ({
      number: String(index + 1).padStart(2, '0'),
      ...story[Math.floor(index / 6) + 1]?.[(index % 6) + 1],
    }));
    const doesFit = (body = '') => {
      const isBroken = body.includes('\n');
      const lines = body.split('\n');
      return lengthOf(body) > 0 && lines.length <= 4 && (isBroken || lengthOf(body) <= 219);
    };
    const wrong = pages.filter(
      ({ number, title = '', body }: Record<string, string>) =>
        !title.replace('# ', '#').startsWith(`#${number} `) || !doesFit(body),
    );
    expect(wrong).toEqual([]);
    const headers = Object.values(story).map(({ section }) => section);
    expect(headers.filter((header) => header?.title && header.desc)).toHaveLength(8);
  });
});
