/** Whether a gold membership that ends then runs now. */
const checkPremiumCouple = (premiumDeadline: string | null | undefined) =>
  premiumDeadline ? Date.parse(premiumDeadline) >= Date.now() : false;

export const premiumUtil = { checkPremiumCouple };
