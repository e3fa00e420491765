// The app's own handwriting fonts, for languages whose letters the kit doesn't draw.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { DARK } from './colors.ts';
import { write } from './lettering.ts';
import { all } from './shapes.ts';

const FONTS = {
  ko: { family: 'Nanum Pen', name: 'nanum-pen-script', subset: 'korean', weight: 400, size: 1.48 },
  ja: {
    family: 'Kiwi Maru Medium',
    name: 'kiwi-maru',
    subset: 'japanese',
    weight: 500,
    size: 0.92,
  },
  tw: { family: 'Huninn', name: 'huninn', subset: 'chinese-traditional', weight: 400, size: 0.96 },
};
type Script = keyof typeof FONTS;
/** The app's languages. */
export type Language = Script | 'en' | 'es' | 'de' | 'fr';
const isScript = (language: Language): language is Script => language in FONTS;

const require = createRequire(import.meta.url);
const cache = join(import.meta.dirname, '../../node_modules/.cache/artwork-fonts');

/** Unpacks a web font, because the renderer reads only plain ones. */
function plainFont(woff: Buffer): Buffer {
  const count = woff.readUInt16BE(12);
  const header = Buffer.alloc(12 + count * 16);
  woff.copy(header, 0, 4, 8);
  header.writeUInt16BE(count, 4);
  const tables: Buffer[] = [];
  let end = header.length;
  for (let i = 0; i < count; i++) {
    const entry = 44 + i * 20;
    const [start = 0, packed = 0, length = 0, checksum = 0] = [4, 8, 12, 16].map((at) =>
      woff.readUInt32BE(entry + at),
    );
    const data = woff.subarray(start, start + packed);
    const table = Buffer.alloc(Math.ceil(length / 4) * 4);
    (packed < length ? inflateSync(data) : data).copy(table);
    woff.copy(header, 12 + i * 16, entry, entry + 4);
    for (const [place, value] of [checksum, end, length].entries()) {
      header.writeUInt32BE(value, 16 + i * 16 + place * 4);
    }
    tables.push(table);
    end += table.length;
  }
  return Buffer.concat([header, ...tables]);
}

/** The fonts that a drawing names, as files for the renderer: the script's own, then one with spaces and marks. */
export function fontFilesOf(drawing: string): string[] {
  const used = Object.values(FONTS).filter(({ family }) => drawing.includes(`"${family}"`));
  const names = used.flatMap(({ name, subset, weight }) =>
    [subset, 'latin'].map((part) => `${name}/files/${name}-${part}-${weight}-normal`),
  );
  return names.map((name) => {
    const path = join(cache, `${basename(name)}.ttf`);
    if (!existsSync(path)) {
      mkdirSync(cache, { recursive: true });
      writeFileSync(path, plainFont(readFileSync(require.resolve(`@fontsource/${name}.woff`))));
    }
    return path;
  });
}

/** Lines with "|" between them, centred on x, in letters that fit the language. `size` is that of `write`. */
export function writeIn(
  language: Language,
  text: string,
  x: number,
  y: number,
  size: number,
  { color = DARK, gap = 1.42 }: { color?: string; gap?: number } = {},
): string {
  const lines = text.split('|');
  return all(
    lines.map((line, i) => {
      const top = y + i * size * gap;
      if (!isScript(language)) return write(line, x, top, size, { color, centred: true });
      const font = FONTS[language];
      const look = `font-family="${font.family}" font-size="${size * font.size}" fill="${color}"`;
      return `<text x="${x}" y="${top + size * 0.96}" text-anchor="middle" ${look}>${line}</text>`;
    }),
  );
}
