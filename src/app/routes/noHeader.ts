/** Our pages draw their own. Without a `header` the browser would still make one ready. */
export const NO_HEADER = { headerShown: false, header: () => null };
