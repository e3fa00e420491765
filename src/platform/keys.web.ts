/** Calls back for each key that is pressed. Gives the function that ends it. */
export const onKey = (listener: (key: string) => void): (() => void) => {
  const onPress = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    if (!(ctrlKey || metaKey || altKey)) listener(key);
  };
  addEventListener('keydown', onPress);
  return () => removeEventListener('keydown', onPress);
};
