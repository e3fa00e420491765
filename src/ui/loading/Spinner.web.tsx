/*
 * Draws a ring of ticks as an SVG mask over a coloured square and turns it in steps without end.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

const TICKS = 8;
/**
 * Later ticks are turned further and are more opaque: index 2 stands at 90 degrees with an opacity
 * of 0.375.
 */
const ticks = Array.from({ length: TICKS }, (_, index) => {
  const turn = `rotate(${(index * 360) / TICKS} 10 10)`;
  return `<path d="M10 2.2v3.6" transform="${turn}" opacity="${(index + 1) / TICKS}"/>`;
});
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20" stroke="#000" stroke-width="2" stroke-linecap="round">${ticks.join('')}</svg>`;

/** Takes the place of a label while a press is on its way. */
export function Spinner({ color }: { color: string }) {
  return <View style={[styles.ticks, { backgroundColor: color }]} />;
}

/**
 * The mask lets the background colour through at the ticks only. One step for each tick turns the
 * ring by 45 degrees, so ticks always land on the places of others.
 */
const styles = StyleSheet.create({
  ticks: {
    width: 20,
    height: 20,
    maskImage: `url("data:image/svg+xml,${encodeURIComponent(drawing)}")`,
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '0.8s',
    animationTimingFunction: `steps(${TICKS})`,
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
