/** Texts from the server and the text tables mark a line break with these two characters. */
const LINE_BREAK_MARK = /<>/g;

type AnyRecord = Record<string, unknown>;

/**
 * Arrays are not records here, so `maskObjectStrings` passes them on as they are.
 */
const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * With `overThan` 6, a text of six characters stays whole and "hello you" becomes "h...u".
 */
const abbreviateMiddle = ({ str, overThan }: { str: string; overThan: number }) =>
  str.length > overThan ? `${str.at(0)}...${str.at(-1)}` : str;

/**
 * Builds new records at each level and leaves `obj` unchanged.
 */
const maskObjectStrings = ({
  obj,
  maskKeys,
  overThan = 6,
}: {
  obj: AnyRecord;
  maskKeys: string[];
  overThan?: number;
}): AnyRecord =>
  Object.fromEntries(
    Object.entries(obj).map(([key, value]) => {
      // Comes before the key check, so a record under a masked key is entered, and its texts are
      // judged by their own keys.
      if (isRecord(value)) return [key, maskObjectStrings({ obj: value, maskKeys, overThan })];
      if (typeof value === 'string' && maskKeys.includes(key))
        return [key, abbreviateMiddle({ str: value, overThan })];
      return [key, value];
    }),
  );

const sanitize = (text: string, { replaceNewLineToBlank = false } = {}) => {
  const lines = text.replace(LINE_BREAK_MARK, '\n');
  return replaceNewLineToBlank ? lines.replace('\n', ' ') : lines;
};

/**
 * An empty list gives index 0 and therefore undefined.
 */
const getRandomDescription = <Item>(list: readonly Item[]): Item | undefined =>
  list[Math.floor(Math.random() * list.length)];

export const stringUtil = { getRandomDescription, abbreviateMiddle, maskObjectStrings, sanitize };
