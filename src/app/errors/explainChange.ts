import { askForPatience, explainFailure, tellGone } from './explainFailure';

/**
 * As `explainFailure`, for a change of something that the partner may have deleted meanwhile. `isThere` asks the server,
 * and has taken it off the screens if it is gone.
 */
export const explainChange = (isThere: () => Promise<boolean>, onGone = tellGone) =>
  explainFailure({
    CF0001: async () => {
      if (await isThere().catch(() => true)) askForPatience();
      else onGone();
    },
  });
