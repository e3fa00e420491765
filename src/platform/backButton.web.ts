import { useEffect, useEffectEvent } from 'react';

// Each open layer has an entry of its own in the browser's history, so that "back" closes it.
type Layer = { onBack: () => void };
const layers: Layer[] = [];
const waiting: (() => void)[] = [];
let entries = 0;
/** An entry of a closed layer is being left. */
let isStepping = false;
/** The navigation has asked for a step and waits for its event. */
let isPassing = false;

const push = history.pushState.bind(history);
const replace = history.replaceState.bind(history);
const step = history.go.bind(history);

const sync = () => {
  if (isStepping) return;
  // The state is copied because it holds the id by which the navigation knows its page.
  for (; entries < layers.length; entries++) push({ ...history.state }, '');
  if (entries > layers.length) {
    isStepping = true;
    step(layers.length - entries);
    entries = layers.length;
  } else while (waiting.length) waiting.shift()?.();
};

// A page often closes together with its layers: the navigation's own steps then take their entries along.
const forgetClosed = () => {
  const closed = Math.max(entries - layers.length, 0);
  entries -= closed;
  return closed;
};

history.pushState = (...entry) => {
  if (isStepping || waiting.length) waiting.push(() => push(...entry));
  else if (forgetClosed()) replace(...entry);
  else push(...entry);
};

// The page's own entry is meant, not that of a layer which has just closed.
history.replaceState = (...entry) => {
  if (isStepping || entries > layers.length) waiting.push(() => replace(...entry));
  else replace(...entry);
};

history.go = (delta = 0) => {
  if (isStepping) {
    waiting.push(() => history.go(delta));
    return;
  }
  isPassing = true;
  step(delta - forgetClosed());
};

window.addEventListener(
  'popstate',
  (event) => {
    if (isPassing) {
      isPassing = false;
      return;
    }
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
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOpen) return;
    const layer: Layer = { onBack: () => back() };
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
