import { create, type StateCreator } from 'zustand';

const emptyings: (() => void)[] = [];

/** A store with what belongs to the signed-in user. With the session it goes back to how it began. */
export const createUserStore = <State>(initializer: StateCreator<State>) => {
  const useStore = create<State>()(initializer);
  emptyings.push(() => useStore.setState(useStore.getInitialState(), true));
  return useStore;
};

export const emptyUserStores = () => {
  for (const empty of emptyings) empty();
};
