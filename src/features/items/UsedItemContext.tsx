import { useTranslation } from 'react-i18next';
import { useFragment } from 'react-relay';
import type { ItemFragment$key } from '#/__generated__/ItemFragment.graphql';
import { itemFragment } from '#/operations/item/Item';
import { ItemCell } from './ItemCell';
import { kindOf } from './itemKinds';

export function UsedItemContext({ itemFragmentRef }: { itemFragmentRef: ItemFragment$key }) {
  const { t } = useTranslation();
  const item = useFragment(itemFragment, itemFragmentRef);
  const { icon, words } = kindOf(item);
  return (
    <ItemCell
      icon={icon}
      title={words && (item.title || t(words.title))}
      description={words && (item.desc || t(words.description))}
      buttonTitle={t('item.afterUse_one')}
      disabled
    />
  );
}
