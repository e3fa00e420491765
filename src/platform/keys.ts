/** Phones have no keys beside the fields that are written in. */
export const onKey =
  (_listener: (key: string) => void): (() => void) =>
  () => {};
