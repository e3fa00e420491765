import { create, type Struct } from 'superstruct';

/** The details that a message carries as JSON, or nothing when they can't be read. */
export const readExtra = <Extra>(
  { extra }: { extra?: string | undefined },
  schema: Struct<Extra, unknown>,
): Extra | undefined => {
  try {
    return create(JSON.parse(extra ?? ''), schema);
  } catch {
    return undefined;
  }
};
