/**
 * Exports an empty object, so it supplies no text at all.
 */
export const room = {};
