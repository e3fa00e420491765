/** For a refusal that needs no word: what was asked for has just happened, and the page shows it. */
export const partnerWasQuicker = () => {};
