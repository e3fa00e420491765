import { Refusal } from './refusal.ts';

export const globalId = (type: string, id: string | number) =>
  Buffer.from(`${type}:${id}`).toString('base64');

/** The record's own id within its type. */
export const recordId = (type: string, id: string) => {
  const [name, record] = Buffer.from(id, 'base64').toString().split(':');
  if (name !== type || !record) throw new Refusal('There is no such record.');
  return record;
};
