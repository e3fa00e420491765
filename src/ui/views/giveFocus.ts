// Older browsers can't tell; there, everything counts as in sight.
const isInSight = (element: Element) => element.checkVisibility?.() ?? true;

/** Gives the keyboard's focus to the first of these in a browser that is in sight, unless something in sight has it. */
export const giveFocus = (...elements: (HTMLElement | null | undefined)[]) => {
  const { activeElement, body } = document;
  if (activeElement && activeElement !== body && isInSight(activeElement)) return;
  elements.find((element) => element && isInSight(element))?.focus({ preventScroll: true });
};
