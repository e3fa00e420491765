export const pairloTime = {};
