import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

export const appState = {
  get current(): AppStateName {
    return AppState.currentState as AppStateName;
  },

  /** Gives the function that ends the subscription. */
  subscribe(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) =>
      listener(state as AppStateName),
    );
    return () => subscription?.remove();
  },
};
