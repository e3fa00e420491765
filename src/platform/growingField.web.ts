import { type RefObject, useLayoutEffect } from 'react';

/** `field-sizing` lets a field grow with its text. Safari has known it since 26.2 only, so there it is measured. */
export const useGrowth = (field: RefObject<unknown>, text: string) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text is what is measured.
  useLayoutEffect(() => {
    const element = field.current as HTMLTextAreaElement | null;
    if (!element || CSS.supports('field-sizing', 'content')) return;
    const { style, offsetHeight } = element;
    // Meanwhile nothing around it moves up, or its list would scroll.
    style.marginBottom = `${offsetHeight}px`;
    style.height = '0';
    style.height = `${element.scrollHeight}px`;
    style.marginBottom = '';
  }, [field, text]);
};
