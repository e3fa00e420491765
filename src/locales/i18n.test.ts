/*
 * Checks how `i18n` picks plural forms, falls back to English and inserts values, using small
 * bundles added before the tests run. The bundles can go in right after the import, since `init`
 * sets up its store without waiting. A last test covers a namespace that is fetched on request.
 */
import { i18n } from './i18n';

// Keys that only this test has.
const t = i18n.t as (key: string, values: object) => string;

// The final `true` merges deeply, so the real English texts stay beside the added ones.
i18n.addResourceBundle(
  'en',
  'main',
  {
    days: {
      left_zero: 'none',
      left_one: '{{count}} day',
      left_other: '{{count}} days',
      hi: 'Hi {{name}}',
    },
  },
  true,
);
i18n.addResourceBundle('ko', 'main', { days: { left_other: '{{count}}일' } });
i18n.addResourceBundle('tw', 'main', { days: { left_other: '{{count}}天' } });
i18n.addResourceBundle('fr', 'main', {
  days: { left_one: '{{count}} jour', left_other: '{{count}} jours' },
});

// French counts 0 as singular and finds its own `left_one` before English is asked, hence "0 jour"
// and not "none". Korean has only `left_other`, so 1 takes it too. Portuguese has no table, so all
// three texts are English.
test.each([
  ['en', ['none', '1 day', '2 days']],
  ['ko', ['0일', '1일', '2일']],
  ['tw', ['0天', '1天', '2天']],
  ['fr', ['0 jour', '1 jour', '2 jours']],
  ['pt', ['none', '1 day', '2 days']],
])('counts in "%s" as %j, and takes from English what is missing', async (language, texts) => {
  await i18n.changeLanguage(language);
  expect([0, 1, 2].map((count) => t('days.left', { count }))).toEqual(texts);
  // Each part would change if the value were processed again: the tag by escaping, `{{count}}` to
  // 2, `$t(…)` to a button's text, and `$&` by a string replacement.
  const name = '<1>Mina</1> & {{count}}\n$t(common.confirm) $&';
  expect(t('days.hi', { name, count: 2 })).toBe(`Hi ${name}`);
});

test('fetches what the pet says once it is asked for', async () => {
  await i18n.changeLanguage('de');
  await i18n.loadNamespaces('evolve');
  // The prefix before the colon names the namespace; without it the key would be looked up in
  // `main`.
  expect(t('evolve:CA.3.currentTitle', {})).toMatch(/Schuhe/);
});
