import type { PetInfoFragment$data } from '#/__generated__/PetInfoFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { petLevel } from '#/app/analytics/petLevel';
import { track } from '#/app/analytics/track';
import { ScreenName } from '#/app/routes/routeNames';
import type { ShopItem } from './shopItems';

type Pet = Pick<PetInfoFragment$data, 'petName' | 'petNumber' | 'evolutionStatus'>;

export const trackOffer = ({ type, price }: ShopItem, pet?: Pet | null) => {
  switch (type) {
    case 'MEMO':
      return track(EventKey.MEMO_PURCHASE_POPUP_PAGEVIEW, {
        previous_screen: ScreenName.SHOP_PAGE,
        memo_type: 'memo',
        purchase_price: price,
      });
    case 'DIARY':
      return track(EventKey.PETDIARY_PURCHASE_POPUP_PAGEVIEW);
    case 'PET_NAME': {
      const { petName, petNumber = 'CE', evolutionStatus = 0 } = pet ?? {};
      return track(EventKey.PETNAME_SET_PURCHASE_POPUP_PAGEVIEW, {
        have_ever_changed_pet_name: Boolean(petName),
        purchase_price: price,
        ...petLevel({ petNumber, evolutionStatus }),
      });
    }
  }
};
