import type { Context } from '../frame/world.ts';

export const petSheets = (
  _context: Context,
  _pet: { petNumber: string; evolutionStatus: number },
) => ({});

export const furnishedRoom = (_context: Context) => ({});
