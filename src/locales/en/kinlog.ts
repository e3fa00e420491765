export const kinlog = {};
