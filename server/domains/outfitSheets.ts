import { createHash } from 'node:crypto';
import { globSync, readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Tables } from '../frame/database.ts';
import { dataFolder } from '../frame/dataFolder.ts';
import { HttpError } from '../frame/httpError.ts';
import { once } from '../frame/once.ts';
import type { Routes } from '../frame/routes.ts';
import { isSigned, signatureOf } from '../frame/signing.ts';
import type { Context } from '../frame/world.ts';
import type { Couple } from './caller.ts';
import { petAt } from './pets.ts';
import { spriteOf } from './pictures.ts';

/**
 * The pet in its outfits: too many sheets to draw them all, so each is drawn when a phone first asks for it. Nobody gets
 * others than the server has named to them: a drawing takes seconds, in which other couples wait.
 */

/** The key that signs the sheets' addresses. Open apps keep these over a restart. */
export const tables: Tables = {
  'outfitSheets-1': `
  CREATE TABLE outfitSheetKey (key TEXT NOT NULL) STRICT;
  INSERT INTO outfitSheetKey VALUES (hex(randomblob(32)))`,
};

const readKey = ({ database }: Context) =>
  (database.one`SELECT key FROM outfitSheetKey` as { key: string }).key;

const MOODS = ['status1', 'status2', 'status4'] as const;

const artwork = fileURLToPath(new URL('../../artwork', import.meta.url));

/** Changes with the drawings. */
const version = globSync('{*,kit/*,figures/*,outfits/*}.ts', { cwd: artwork })
  .sort()
  .reduce((hash, file) => hash.update(readFileSync(join(artwork, file))), createHash('sha1'))
  .digest('hex')
  .slice(0, 8);

const folder = join(dataFolder, 'outfits');

const program = () => import('../../artwork/outfits/drawSheet.ts');

/** The pet as it is today, in this outfit. */
export const spritesIn = (context: Context, outfit: string, couple: Couple) => {
  // The phone will soon ask for these pictures. If this fails, it fails there again.
  program().catch(() => {});
  const { petNumber, evolutionStatus } = petAt(couple, couple.petStep);
  const pet = `${petNumber}${evolutionStatus}`;
  return Object.fromEntries(
    MOODS.map((mood) => {
      const address = new URLSearchParams({
        outfit,
        pet,
        mood,
        v: version,
        s: signatureOf(once(context, readKey), `${outfit} ${pet} ${mood}`),
      });
      const source = `${context.origin}/outfits/sheet?${address}`;
      return [mood, { ...spriteOf(context, `pets/${pet}-${mood}`), source }];
    }),
  );
};

const makeFolder = async () => {
  await mkdir(folder, { recursive: true });
  const outdated = (await readdir(folder)).filter((file) => !file.startsWith(version));
  await Promise.all(outdated.map((file) => rm(join(folder, file), { force: true })));
};
let folderMade: Promise<void> | undefined;

const store = async (file: string, sheet: Buffer) => {
  folderMade ??= makeFolder();
  await folderMade;
  // Nobody may find half a file.
  await writeFile(`${file}.part`, sheet);
  await rename(`${file}.part`, file);
};

const draw = async (file: string, outfit: string, pet: string, mood: string) => {
  const { drawSheet } = await program();
  const [, kind = '', level] = /^(\D+)(\d)$/.exec(pet) ?? [];
  const sheet = await drawSheet({
    outfit,
    kind: kind as Couple['petKind'],
    level: Number(level),
    mood,
  });
  // The picture can be shown all the same, and the next one tries the folder again.
  await store(file, sheet).catch((error) => {
    console.error(error);
    folderMade = undefined;
  });
  return sheet;
};

/** Requests for a sheet that is being drawn wait for the same drawing. */
const drawings = new Map<string, Promise<Buffer>>();

const sheetOf = async (outfit: string, pet: string, mood: string) => {
  const file = join(folder, `${version}-${outfit}-${pet}-${mood}.png`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const drawing = drawings.get(file) ?? draw(file, outfit, pet, mood);
  drawings.set(file, drawing);
  return drawing.finally(() => drawings.delete(file));
};

export const routes: Routes = {
  async 'GET /outfits/sheet'({ response, url, transact }) {
    const [outfit = '', pet = '', mood = '', given = ''] = ['outfit', 'pet', 'mood', 's'].map(
      (name) => url.searchParams.get(name) ?? '',
    );
    if (!isSigned(transact(readKey), `${outfit} ${pet} ${mood}`, given)) {
      throw new HttpError(404, 'There is no such outfit.');
    }
    const sheet = await sheetOf(outfit, pet, mood);
    response.writeHead(200, {
      'content-type': 'image/png',
      'content-length': sheet.length,
      'cache-control': 'public, max-age=31536000, immutable',
    });
    response.end(sheet);
  },
};
