import { useEffect, useRef } from 'react';

// Each open layer has an entry of its own in the browser's history, so that "back" closes it.
type Layer = { onBack: () => void };
const layers: Layer[] = [];
const waiting: (() => void)[] = [];
let entries = 0;
let isStepping = false;

const sync = () => {
  if (isStepping) return;
  // The state is copied because it holds the id by which the navigation knows its page.
  for (; entries < layers.length; entries++) history.pushState({ ...history.state }, '');
  if (entries > layers.length) {
    isStepping = true;
    history.go(layers.length - entries);
    entries = layers.length;
  } else while (waiting.length) waiting.shift()?.();
};

window.addEventListener(
  'popstate',
  (event) => {
    if (isStepping) {
      isStepping = false;
      event.stopImmediatePropagation();
      sync();
      return;
    }
    const top = layers.at(-1);
    if (!top) return;
    entries--;
    event.stopImmediatePropagation();
    top.onBack();
    // A layer that stays open gets its entry back.
    setTimeout(sync);
  },
  // Before the navigation's own listener.
  true,
);

export const useBack = (isOpen: boolean, onBack: () => void) => {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    if (!isOpen) return;
    const layer: Layer = { onBack: () => latest.current() };
    layers.push(layer);
    setTimeout(sync);
    return () => {
      layers.splice(layers.indexOf(layer), 1);
      setTimeout(sync);
    };
  }, [isOpen]);
};

export const afterLayers = (go: () => void) => {
  waiting.push(go);
  setTimeout(sync);
};

/** The page is left; the browser's "back" opens the app again. */
export const leaveApp = () => {
  location.assign('about:blank');
};
