/*
 * Buys an objet and tells the caller how it ended. Success reloads the theme, calls onBought and
 * tracks the event; a failure is handled by its error code. The caller is told of a refusal only
 * when the objet is already owned or its sale is over, and finding out the latter takes a fresh
 * look at the theme.
 */
import { useRelayEnvironment } from 'react-relay';
import { type Environment, fetchQuery } from 'relay-runtime';
import type { ObjetBuyMutation } from '#/__generated__/ObjetBuyMutation.graphql';
import type { ObjetItemFragment$data } from '#/__generated__/ObjetItemFragment.graphql';
import type { ObjetThemeQuery } from '#/__generated__/ObjetThemeQuery.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { askForPatience, explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { reloadTheme } from '#/features/petRoom/reloadTheme';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { i18n, type TextKey } from '#/locales/i18n';
import { objetBuyItemUpdater } from '#/operations/coupleObjet/objetBuyItemUpdater';
import { objetBuyMutation, objetThemeQuery } from '#/operations/objet/Objet';
import { showSnackbar } from '#/platform/snackbar';

type Options = {
  objet: ObjetItemFragment$data;
  /**
   * Goes into the analytics event only; it doesn't steer where the user is led.
   */
  previousScreen: string;
  onBought: () => void;
  /** It can't be bought any more, at least not now. */
  onRefused: () => void;
};

/** Whether the theme, loaded anew, has left the shop. */
const hasSaleEnded = async (environment: Environment, id: string) => {
  // Relay's fetchQuery goes to the network by default, so this judges the server's present answer
  // and not the copy in the store.
  const loaded = fetchQuery<ObjetThemeQuery>(environment, objetThemeQuery, { id }).toPromise();
  const theme = (await loaded)?.objetTheme;
  // A theme that doesn't come back counts as ended, and one without availableTo has no end. The
  // end itself is already too late: a sale until 12:00 is over at 12:00 sharp, by the device's
  // clock.
  return !theme || (theme.availableTo != null && new Date(theme.availableTo) <= new Date());
};

export const useObjetPurchase = ({ objet, previousScreen, onBought, onRefused }: Options) => {
  const environment = useRelayEnvironment();
  const [commit, isBuying] = useMutation<ObjetBuyMutation>(objetBuyMutation);

  // The message is shown whether or not onRefused still has anything to do, for instance when the
  // user has gone back already.
  const refuse = (reason: TextKey) => {
    showSnackbar({ text: i18n.t(reason), duration: 'long' });
    onRefused();
  };
  const buy = () =>
    commit({
      variables: { objetItemId: objet.id },
      // Relay runs this before onCompleted, so the store is already changed when the caller hears
      // of the purchase.
      updater: (store) => objetBuyItemUpdater({ store, position: objet.position }),
      onCompleted() {
        // Its gift may have come within reach.
        reloadTheme(environment, objet.theme.id);
        onBought();
        trackObjet(EventKey.OBJET_PURCHASE_SUCCESS, objet, { previous_screen: previousScreen });
      },
      onError: explainFailure({
        // The store may still show the objet as for sale, so the theme is reloaded along with the
        // refusal.
        SP0003() {
          reloadTheme(environment, objet.theme.id);
          refuse('objet.ownedAlready');
        },
        // The sale may have ended, or the partner is buying it right now.
        async CF0001() {
          // If the theme can't be loaded, the sale counts as still running: the user is asked for
          // patience and stays on the page, and isn't told of an end that nobody has confirmed.
          const isOver = await hasSaleEnded(environment, objet.theme.id).catch(() => false);
          if (isOver) refuse('objet.notForSale');
          else askForPatience();
        },
      }),
    });
  return [buy, isBuying] as const;
};
