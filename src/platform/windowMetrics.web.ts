import type { Metrics } from 'react-native-safe-area-context';

/** The library measures a browser's window only after it has drawn an empty page. */
const measure = (): Metrics => {
  const probe = document.createElement('div');
  const sides = ['top', 'right', 'bottom', 'left'] as const;
  probe.style.padding = sides.map((side) => `env(safe-area-inset-${side})`).join(' ');
  document.body.append(probe);
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
  const insets = {
    top: Number.parseInt(paddingTop, 10),
    right: Number.parseInt(paddingRight, 10),
    bottom: Number.parseInt(paddingBottom, 10),
    left: Number.parseInt(paddingLeft, 10),
  };
  probe.remove();
  const { x, y, width, height } = document.body.getBoundingClientRect();
  return { insets, frame: { x, y, width, height } };
};

export const windowMetrics = measure();
