import { useRelayEnvironment } from 'react-relay';
import type { ObjetBuyMutation } from '#/__generated__/ObjetBuyMutation.graphql';
import type { ObjetItemFragment$data } from '#/__generated__/ObjetItemFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { explainFailure } from '#/app/errors/explainFailure';
import type { PairloErrorCode } from '#/app/errors/PairloErrorCode';
import { useMutation } from '#/app/graphql/useMutation';
import { reloadTheme } from '#/features/petRoom/reloadTheme';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { i18n, type TextKey } from '#/locales/i18n';
import { objetBuyItemUpdater } from '#/operations/coupleObjet/objetBuyItemUpdater';
import { objetBuyMutation } from '#/operations/objet/Objet';
import { showSnackbar } from '#/platform/snackbar';

type Options = {
  objet: ObjetItemFragment$data;
  previousScreen: string;
  onBought: () => void;
  /** It can't be bought any more, at least not now. */
  onRefused: () => void;
};

const REFUSALS: Partial<Record<PairloErrorCode, TextKey>> = {
  SP0001: 'shop.pebbleLack',
  SP0003: 'objet.ownedAlready',
};

export const useObjetPurchase = ({ objet, previousScreen, onBought, onRefused }: Options) => {
  const environment = useRelayEnvironment();
  const [commit, isBuying] = useMutation<ObjetBuyMutation>(objetBuyMutation);

  const buy = () =>
    commit({
      variables: { objetItemId: objet.id },
      updater: (store) => objetBuyItemUpdater({ store, position: objet.position }),
      onCompleted() {
        // Its gift may have come within reach.
        reloadTheme(environment, objet.theme.id);
        onBought();
        trackObjet(EventKey.OBJET_PURCHASE_SUCCESS, objet, { previous_screen: previousScreen });
      },
      onError: explainFailure(({ errorCode }) => {
        reloadTheme(environment, objet.theme.id);
        showSnackbar({
          text: i18n.t(REFUSALS[errorCode] ?? 'objet.notForSale'),
          duration: 'long',
        });
        onRefused();
      }),
    });
  return [buy, isBuying] as const;
};
