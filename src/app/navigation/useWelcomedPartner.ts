import { offerRestart } from '#/app/errors/offerRestart';
import { closeConnectingPages } from '#/app/routes/openPages';
import { useAppInit } from '#/app/session/useAppInit';

/** Time to read who has come. */
const CLOSE_AFTER_MS = 2_000;

/** A partner who has connected makes another couple of the two: all is loaded anew, and nobody waits any more. */
export const useWelcomedPartner = () => {
  const { appInit } = useAppInit();
  return async () => {
    try {
      await appInit();
      setTimeout(closeConnectingPages, CLOSE_AFTER_MS);
    } catch (error) {
      offerRestart(error, 'appInit after the push message CONNECT_COUPLE');
    }
  };
};
