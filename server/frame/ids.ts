import { Refusal } from './refusal.ts';

export const globalId = (type: string, id: string | number) =>
  Buffer.from(`${type}:${id}`).toString('base64');

/** The record's own id, if it is one of this type. */
export const findRecordId = (type: string, id: string) => {
  const [name, record] = Buffer.from(id, 'base64').toString().split(':');
  return name === type && record ? record : undefined;
};

/** The record's own id within its type. */
export const recordId = (type: string, id: string) => {
  const record = findRecordId(type, id);
  if (!record) throw new Refusal('There is no such record.');
  return record;
};
