import { readFileSync } from 'node:fs';
import * as rules from '#/rules';

/** With other numbers than today's, so that a text with one of its own is found. */
const changed = JSON.parse(
  JSON.stringify(rules, (_, value) => (typeof value === 'number' ? value * 1000 : value)),
);
const page = readFileSync('public/website.html', 'utf8');
const [, script] = /<script>([\s\S]*)const topics/.exec(page) ?? [];
const texts: Record<string, Record<string, string[]>> = new Function(
  'rules',
  `${script} return texts;`,
)(changed);

test.each(Object.keys(texts))('the website takes its numbers from the rules: %s', (language) => {
  const numbers = Object.entries(texts[language] ?? {}).flatMap(([topic, lines]) =>
    (lines.join(' ').match(/\d+|undefined/g) ?? []).map((number) => `${topic} ${number}`),
  );
  // What is there once is no rule, and the phone's store says how long it takes something back.
  expect(numbers.filter((number) => !/ 1$|000$/.test(number))).toEqual(['purchases 7']);
  expect(numbers.length).toBeGreaterThan(10);
});

test.each([
  ['terms.ja', '利用規約'],
  ['terms.en', 'Nutzungsbedingungen'],
  ['notice.en', 'Notices'],
])('a German browser shows the page %s as %s', (name, title) => {
  const [, whole = ''] = /<script>([\s\S]*)<\/script>/.exec(page) ?? [];
  jest.spyOn(navigator, 'language', 'get').mockReturnValue('de-DE');
  document.body.innerHTML = '<h1></h1><main></main>';
  location.hash = name;
  new Function('rules', whole)(rules);
  expect(document.querySelector('h1')?.textContent).toBe(title);
});
