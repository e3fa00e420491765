/** Phones show the app once. */
export const otherTabs = {
  onMemoryChange(_listener: () => void) {},
  tellOfChange() {},
  onChange(_listener: () => void) {},
};
