import type { ObjetItemFragment$data } from '../../__generated__/ObjetItemFragment.graphql';
import { analyticsHub } from '../../app/analytics/analyticsHub';
import { ALL_CLIENTS } from '../../app/analytics/clients';
import type { EventKey } from '../../app/analytics/eventNames';
import { plainIdOf } from '../../utils/plainIdOf';

type Screen = { previous_screen: string } | { current_screen: string };

export const trackObjet = (
  key: EventKey,
  { id, theme, position, price }: ObjetItemFragment$data,
  screen: Screen,
) =>
  analyticsHub.track({
    event: {
      key,
      properties: {
        theme_id: plainIdOf(theme.id),
        objet_id: plainIdOf(id),
        objet_position: position,
        purchase_price: price,
        ...screen,
      },
    },
    clients: ALL_CLIENTS,
  });
