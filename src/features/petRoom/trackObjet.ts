/*
 * Sends an event about one thing, filling in its theme, position and price so that callers add
 * just the key and a screen.
 */
import type { ObjetItemFragment$data } from '#/__generated__/ObjetItemFragment.graphql';
import type { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { plainIdOf } from '#/utils/plainIdOf';

/**
 * An event names either the screen before or the current one.
 */
type Screen = { previous_screen: string } | { current_screen: string };

export const trackObjet = (
  key: EventKey,
  { id, theme, position, price }: ObjetItemFragment$data,
  screen: Screen,
) =>
  track(key, {
    theme_id: plainIdOf(theme.id),
    objet_id: plainIdOf(id),
    objet_position: position,
    purchase_price: price,
    ...screen,
  });
