import type { PetInfoFragment$data } from '../../../__generated__/PetInfoFragment.graphql';
import { type AnalyticsEvent, analyticsHub } from '../../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../../app/analytics/clients';
import { EventKey } from '../../../app/analytics/eventNames';
import { PET_LEVEL_INCREMENTS } from '../../../app/config/constants';
import { ScreenName } from '../../../app/routes/routeNames';
import type { ShopItem } from './shopItems';

type Pet = Pick<PetInfoFragment$data, 'petName' | 'petNumber' | 'evolutionStatus'>;

const eventFor = ({ type, price }: ShopItem, pet?: Pet | null): AnalyticsEvent => {
  switch (type) {
    case 'MEMO':
      return {
        key: EventKey.MEMO_PURCHASE_POPUP_PAGEVIEW,
        properties: {
          previous_screen: ScreenName.SHOP_PAGE,
          memo_type: 'memo',
          purchase_price: price,
        },
      };
    case 'DIARY':
      return { key: EventKey.PETDIARY_PURCHASE_POPUP_PAGEVIEW };
    case 'PET_NAME': {
      const { petName, petNumber = 'CE', evolutionStatus = 0 } = pet ?? {};
      return {
        key: EventKey.PETNAME_SET_PURCHASE_POPUP_PAGEVIEW,
        properties: {
          have_ever_changed_pet_name: Boolean(petName),
          purchase_price: price,
          couple_pet_level: `${petNumber}${evolutionStatus}`,
          couple_pet_level_number:
            evolutionStatus + (petNumber === 'CE' ? 0 : PET_LEVEL_INCREMENTS),
        },
      };
    }
  }
};

export const trackOffer = (item: ShopItem, pet?: Pet | null) =>
  analyticsHub.track({ event: eventFor(item, pet), clients: ALL_CLIENTS });
