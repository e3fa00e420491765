// Every picture that `files/` lists.
import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Picture } from './picture.ts';

const folder = join(import.meta.dirname, 'files');
const lists: { files: Picture[] }[] = await Promise.all(
  globSync('*.ts', { cwd: folder })
    .sort()
    .map((name) => import(`./files/${name}`)),
);

export const pictures = lists.flatMap(({ files }) => files);
