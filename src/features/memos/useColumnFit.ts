import { useDimensions } from '#/ui/hooks/useDimensions';

/** What stands in two columns is drawn for a phone of 375. Narrower ones shrink it by this. */
export const useColumnFit = () => Math.min(1, useDimensions().width / 375);
