import { getTextLimits } from '#/features/questions/answer/answerLimits';
import { BASIC_RECOVERY_PERIOD, PREMIUM_RECOVERY_PERIOD } from '#/rules';
import english from './en/table';
import { LATIN_LANGUAGES, supportedLocaleCodes } from './i18n';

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

  test('names the limits that the app keeps to', () => {
    const { rewardAnswerLimit, premiumAnswerLimit } = getTextLimits(code);
    const limits: Record<string, number[]> = {
      'sp0307.answerRewardedAdDescription': [rewardAnswerLimit],
      'sp1001.featureTextLimitDescription': [200, premiumAnswerLimit],
      'sp1001.featureDataRecoverDescription': [BASIC_RECOVERY_PERIOD, PREMIUM_RECOVERY_PERIOD],
      'bookmark.limitDesc': [15],
      'cashShop.disclaimerDesc': [7],
      'couple.emptyHistory': [30],
      'sp0309.description': [8],
    };
    const stated = texts
      .filter(({ key }) => key in limits)
      .map(({ key, text }) => [key, (text.match(/\d+/g) ?? []).map(Number).toSorted()]);
    expect(Object.fromEntries(stated)).toEqual(limits);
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
