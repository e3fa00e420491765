/** Whether a gold membership that ends then runs now. */
const checkPremiumCouple = (premiumDeadline: string | null | undefined) =>
  Boolean(premiumDeadline) && Date.parse(premiumDeadline as string) >= Date.now();

export const premiumUtil = { checkPremiumCouple };
