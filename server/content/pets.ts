export const petTexts = {} as Record<
  string,
  Record<string, Record<string, Record<string, string>>>
>;
