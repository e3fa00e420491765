import { createContext, useContext } from 'react';
import { collectGraphemes } from 'unicode-segmenter/grapheme';
import * as platformHaptics from '#/platform/haptics';
import { keyValueStorage } from '#/storage/keyValueStorage';
import { STORAGE } from '#/storage/storageKeys';
import { stringUtil } from './stringUtil';

const createCtx = <Value>() => {
  const Context = createContext<Value | undefined>(undefined);
  // biome-ignore lint/correctness/noComponentHookFactories: contexts are made once, as modules load.
  const useCtx = (): Value => {
    const value = useContext(Context);
    if (!value) throw new Error('context value must be inside the Provider');
    return value;
  };
  return [useCtx, Context.Provider] as const;
};

const convertCurrency = (price: string) =>
  price.startsWith('₩') ? `${price.replaceAll('₩', '')}원` : price;

// Multiplied before it is divided: 90 of 100 are 10 % off, not 9.99….
const getDiscountRate = ({ saleCost, originalCost }: { saleCost: number; originalCost: number }) =>
  saleCost >= originalCost ? 0 : Math.floor(((originalCost - saleCost) * 100) / originalCost);

const camelCaseToUpperSnakeCase = (text: string) =>
  [...text]
    .map((letter, index) => (index > 0 && letter !== letter.toLowerCase() ? `_${letter}` : letter))
    .join('')
    .toUpperCase();

const upperSnakeCaseToCamelCase = (text: string) =>
  text
    .toLowerCase()
    .split('_')
    .map((part, index) => (index > 0 ? part.charAt(0).toUpperCase() + part.slice(1) : part))
    .join('');

/** For names that only have to differ, not for secrets. */
const randomUUID = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const random = Math.floor(Math.random() * 16);
    return (place === 'x' ? random : (random & 0x3) | 0x8).toString(16);
  });

const getObjKeys = <Item extends object>(record: Item) =>
  Object.keys(record) as (keyof Item & string)[];

/** Cuts between letters as people see them, never through an emoji. */
const formatEllipsisText = ({ text = '', maxLength = 0 }) => {
  const letters = maxLength > 0 ? collectGraphemes(text) : [];
  return letters.length > maxLength ? `${letters.slice(0, maxLength).join('')}...` : text;
};

const replaceChevronsWithNewline = (text: string) => stringUtil.sanitize(text);

/** Where a new item belongs in a list that runs from the newest to the oldest. */
const findInsertIndexForDescendingDates = ({
  targetDate,
  dates,
}: {
  targetDate: Date;
  dates: readonly Date[];
}) => {
  let low = 0;
  let high = dates.length;
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if ((dates[middle] as Date) > targetDate) low = middle + 1;
    else high = middle;
  }
  return low;
};

const unlessSwitchedOff =
  <Inputs extends unknown[]>(play: (...inputs: Inputs) => Promise<void>) =>
  async (...inputs: Inputs) => {
    if (keyValueStorage.getBoolean(STORAGE.IS_HAPTIC_OFF)) return;
    // Some phones have none.
    await play(...inputs).catch(() => {});
  };

/** The phone's haptics, silent while the user has them switched off. */
const haptics = {
  ...platformHaptics,
  notificationAsync: unlessSwitchedOff(platformHaptics.notificationAsync),
  impactAsync: unlessSwitchedOff(platformHaptics.impactAsync),
  selectionAsync: unlessSwitchedOff(platformHaptics.selectionAsync),
};

export const commonUtils = {
  createCtx,
  convertCurrency,
  getDiscountRate,
  camelCaseToUpperSnakeCase,
  upperSnakeCaseToCamelCase,
  randomUUID,
  getObjKeys,
  formatEllipsisText,
  replaceChevronsWithNewline,
  findInsertIndexForDescendingDates,
  haptics,
};
