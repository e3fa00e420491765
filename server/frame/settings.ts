import { readFileSync } from 'node:fs';
import type { World } from './world.ts';

/** `settings.json`, read anew each time, with what a test has changed. */
export const settingsOf = ({ settings }: Pick<World, 'settings'>): Record<string, unknown> => ({
  ...JSON.parse(readFileSync(new URL('../settings.json', import.meta.url), 'utf8')),
  ...settings,
});
