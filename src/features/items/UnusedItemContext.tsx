import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ItemFragment$data, ItemFragment$key } from '#/__generated__/ItemFragment.graphql';
import { itemFragment } from '#/operations/item/Item';
import { ItemCell } from './ItemCell';
import { kindOf } from './itemKinds';

type Props = {
  itemFragmentRef: ItemFragment$key;
  onPress: (item: ItemFragment$data) => void;
};

/** A stack of tickets that can be used, or something that this app doesn't know yet. */
export function UnusedItemContext({ itemFragmentRef, onPress }: Props) {
  const { t } = useTranslation();
  const item = useFragment(itemFragment, itemFragmentRef);
  const { icon, words, isGift } = kindOf(item);
  const number = (count?: number | null) =>
    t('rewardItem.itemCount', { count: count || undefined });
  const stack = item.count > 1 ? ` (${number(item.count)})` : '';
  const suffix = isGift ? ` (+${number(item.value)})` : stack;
  return (
    <ItemCell
      icon={icon}
      title={words && `${item.title || t(words.title)}${suffix}`}
      description={words && (item.desc || t(words.description))}
      buttonTitle={t('item.itemButtonTitle')}
      onPress={words && (() => onPress(item))}
    />
  );
}
