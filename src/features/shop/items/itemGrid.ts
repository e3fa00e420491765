/** The cards of this tab stand within the margins of its title. */
export const itemGrid = { paddingHorizontal: 10, rowGap: 11 } as const;
