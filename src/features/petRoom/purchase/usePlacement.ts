/*
 * Mounts an objet in the room and tells the caller when that is done. Success shows a snackbar,
 * tracks the event and calls onPlaced; a failure is explained without calling it, so the caller's
 * page stays open for another try.
 */
import type { CoupleObjetMountMutation } from '#/__generated__/CoupleObjetMountMutation.graphql';
import type { ObjetItemFragment$data } from '#/__generated__/ObjetItemFragment.graphql';
import { EventKey } from '#/app/analytics/eventNames';
import { explainFailure } from '#/app/errors/explainFailure';
import { useMutation } from '#/app/graphql/useMutation';
import { trackObjet } from '#/features/petRoom/trackObjet';
import { i18n } from '#/locales/i18n';
import { coupleObjetMountMutation } from '#/operations/coupleObjet/CoupleObjet';
import { coupleObjetMountUpdater } from '#/operations/coupleObjet/coupleObjetMountUpdater';
import { showSnackbar } from '#/platform/snackbar';

type Options = { objet: ObjetItemFragment$data; previousScreen: string; onPlaced: () => void };

/** Puts what was just bought into the couple's room. */
export const usePlacement = ({ objet, previousScreen, onPlaced }: Options) => {
  const [commit, isPlacing] = useMutation<CoupleObjetMountMutation>(coupleObjetMountMutation);
  // The position is the objet's own, so the user has no place to choose.
  const place = () =>
    commit({
      variables: { input: { position: objet.position, id: objet.id } },
      updater: coupleObjetMountUpdater,
      // Runs after the updater, so the store already has the change when onPlaced leads away from
      // the page.
      onCompleted() {
        showSnackbar({ text: i18n.t('objet.snackBarDesc'), duration: 'long' });
        trackObjet(EventKey.OBJET_EQUIP_SUCCESS, objet, { previous_screen: previousScreen });
        onPlaced();
      },
      onError: explainFailure(),
    });
  return [place, isPlacing] as const;
};
