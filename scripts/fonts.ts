// Puts the fonts where the browser finds them: slices under public/fonts, and the sheets that name them.
// A slice holds some letters only, and the browser fetches those that a page shows.
// Phones carry the Latin letters in the app; for all others they have fonts of their own.
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './run.ts';
import { readWoff, writeTtf, writeWoff } from './woff.ts';

/** The family names of the text styles, and the open fonts that stand behind them. */
const families = {
  GyeonggiBatangR: { font: 'gowun-batang', weight: 400 },
  GyeonggiBatangB: { font: 'gowun-batang', weight: 700 },
  NanumJungHagSaeng: { font: 'nanum-pen-script', weight: 400 },
  MarkMyWords: { font: 'patrick-hand', weight: 400 },
  KotraHope: { font: 'poor-story', weight: 400 },
  'Mamelon-4-Hi-Regular': { font: 'kiwi-maru', weight: 400 },
  'huninn_abridged-regular': { font: 'huninn', weight: 400 },
  Contra: { font: 'delius', weight: 400 },
};
type Family = keyof typeof families;
const familyNames = Object.keys(families) as Family[];

/** Whose letters come in many slices; each of these languages has a sheet of its own, beside the one for all. */
const ownScripts: Record<string, Family[]> = {
  ko: ['GyeonggiBatangR', 'GyeonggiBatangB', 'NanumJungHagSaeng', 'KotraHope'],
  ja: ['Mamelon-4-Hi-Regular'],
  tw: ['huninn_abridged-regular'],
};

/** What the first screen is written in. Unseen letters make the browser fetch it beneath the splash. */
const firstLetters = `
:root{--text:'GyeonggiBatangR';--bold:'GyeonggiBatangB'}
:root:is(:lang(de),:lang(es),:lang(fr)){--text:'Contra';--bold:'Contra'}
:root:lang(ja){--text:'Mamelon-4-Hi-Regular';--bold:var(--text)}
:root:lang(zh){--text:'huninn_abridged-regular';--bold:var(--text)}
#splash::before,#splash::after,#splash i::before{content:'1a';position:absolute;opacity:0}
#splash::before{font-family:var(--text)}
#splash::after{font-family:var(--bold)}
#splash i::before{font-family:'MarkMyWords'}`;

/** A language picker shows each language's name in that language's own font. */
const languageNames: Partial<Record<Family, string>> = {
  GyeonggiBatangB: '한국어',
  'Mamelon-4-Hi-Regular': '日本語',
  'huninn_abridged-regular': '中文（繁體）',
};

/** Until when something is on sale is written in Korean for everybody, so these fonts borrow the letters. */
const saleLetters = '오전후';
const borrowers: Family[] = [
  'GyeonggiBatangR',
  'GyeonggiBatangB',
  'Contra',
  'Mamelon-4-Hi-Regular',
  'huninn_abridged-regular',
];

/**
 * The number styles were made for a font that stands higher in its line. Only what the font says of its own height
 * changes, so digits within another text keep that text's baseline.
 */
const RAISED: Partial<Record<Family, number>> = { MarkMyWords: 0.25 };

const emptyFolder = (name: string) => {
  const folder = join(root, name);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  return folder;
};
const folder = emptyFolder('public/fonts');
const phoneFolder = emptyFolder('src/assets/fonts');

type Slice = { css: string; holds: (letter: string) => boolean; isLatin: boolean };

const slicesOf = (family: Family): Slice[] => {
  const { font, weight } = families[family];
  const source = join(root, 'node_modules/@fontsource', font);
  const raisedBy = RAISED[family];
  const type = raisedBy ? 'woff' : 'woff2';
  const sheet = readFileSync(join(source, `${weight}.css`), 'utf8');

  return sheet
    .split('@font-face')
    .slice(1)
    .map((rule) => {
      const file = rule.match(new RegExp(`files/([^)]+\\.${type})\\)`))?.[1] ?? '';
      const range = rule.match(/unicode-range: ([^;]+);/)?.[1] ?? 'U+0-FFFF';
      const original = readFileSync(join(source, 'files', file));
      const content = raisedBy ? writeWoff(readWoff(original, raisedBy)) : original;
      const hash = createHash('md5').update(content).digest('hex');
      const name = `${font}.${hash}.${type}`;
      writeFileSync(join(folder, name), content);

      const ranges = range.split(',').map((part) => {
        const [from = '', to = from] = part.trim().slice(2).split('-');
        return [Number.parseInt(from, 16), Number.parseInt(to, 16)] as const;
      });
      return {
        css: `@font-face{font-family:'${family}';font-display:block;src:url(${name});unicode-range:${range}}`,
        holds: (letter) =>
          ranges.some(
            ([from, to]) =>
              from <= Number(letter.codePointAt(0)) && Number(letter.codePointAt(0)) <= to,
          ),
        isLatin: /-(latin|latin-ext|vietnamese)-/.test(file),
      };
    });
};
const slices = Object.fromEntries(familyNames.map((name) => [name, slicesOf(name)])) as Record<
  Family,
  Slice[]
>;

const isForAll = (family: Family, { isLatin, holds }: Slice) =>
  isLatin || [...(languageNames[family] ?? '')].some(holds);

const writeSheet = (name: string, chosen: Family[], isPart: typeof isForAll, start = '') => {
  const rules = chosen.flatMap((family) => slices[family].filter((slice) => isPart(family, slice)));
  writeFileSync(join(folder, `${name}.css`), [start, ...rules.map(({ css }) => css)].join('\n'));
};

/** Some letters of one font under the name of another. */
const lend = (lender: Family, letters: string, family: string) =>
  [...letters].map((letter) => {
    const range = `unicode-range:U+${letter.codePointAt(0)?.toString(16)}}`;
    const lent = slices[lender].find(({ holds }) => holds(letter));
    return lent?.css.replace(lender, family).replace(/unicode-range:.*}/, range);
  });

const borrowed = [
  ...borrowers.flatMap((family) =>
    lend(family === 'GyeonggiBatangB' ? family : 'GyeonggiBatangR', saleLetters, family),
  ),
  // Where a phone has no Korean letters, browsers keep the boxes that stand in for them, unless the first font has them.
  ...lend('GyeonggiBatangB', '한국어', 'KoreanName'),
];

writeSheet('all', familyNames, isForAll, [firstLetters, ...borrowed].join('\n'));
for (const [language, chosen] of Object.entries(ownScripts)) {
  writeSheet(language, chosen, (family, slice) => !isForAll(family, slice));
}

for (const family of familyNames) {
  const { font, weight } = families[family];
  const latin = join(
    root,
    `node_modules/@fontsource/${font}/files/${font}-latin-${weight}-normal.woff`,
  );
  writeFileSync(
    join(phoneFolder, `${family}.ttf`),
    writeTtf(readWoff(readFileSync(latin), RAISED[family])),
  );
}
