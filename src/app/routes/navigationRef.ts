import { createNavigationContainerRef } from '@react-navigation/native';

/** Reaches whichever navigation tree is mounted; for code outside the screens. */
export const navigationRef = createNavigationContainerRef();
