import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

// The browser has stepped back already when it tells of it. While a layer is open, the step is undone and the
// layer closes in place of the page, so that the history holds nothing but the navigation's own entries.
type Layer = { onBack: () => void; isInSight: () => boolean; isForwardFree: boolean };
const layers: Layer[] = [];
const topLayer = () => layers.findLast(({ isInSight }) => isInSight());

/** Counts the app's entries; each one keeps its number beside the id by which the navigation knows its page. */
let place: number = history.state?.place ?? 0;
/** The navigation has asked for a step and waits for its event. */
let isPassing = false;
let isBackPressed = false;

const push = history.pushState.bind(history);
const replace = history.replaceState.bind(history);
const step = history.go.bind(history);

history.pushState = (state, title, address) => {
  place++;
  push({ ...state, place }, title, address);
};

history.replaceState = (state, title, address) => replace({ ...state, place }, title, address);

history.go = (delta) => {
  isPassing = true;
  step(delta);
};

// This module loads before the navigation, whose own listener therefore comes second.
window.addEventListener('popstate', (event) => {
  const reached: number = history.state?.place ?? 0;
  const layer = topLayer();
  const isHeld = layer && !(layer.isForwardFree && reached > place);
  if (isPassing || (!isHeld && !isBackPressed)) {
    isPassing = false;
    place = reached;
    return;
  }
  event.stopImmediatePropagation();
  if (reached !== place) {
    isBackPressed ||= reached < place;
    step(place - reached);
  } else if (isBackPressed) {
    isBackPressed = false;
    layer?.onBack();
  }
});

/** A step back from the first entry would leave the page unheard. Safari passes over an entry that no press has added. */
const addEntry = () => {
  if (!place && layers.length && navigator.userActivation?.isActive !== false)
    history.pushState(history.state, '');
};
window.addEventListener('click', addEntry, true);

export const useBack = (
  isOpen: boolean,
  onBack: () => void,
  { isForwardFree } = { isForwardFree: false },
) => {
  const back = useEffectEvent(onBack);
  const page = use(NavigationContext);
  const isPageShown = useEffectEvent(() => page?.isFocused() ?? true);
  useEffect(() => {
    if (!isOpen) return;
    const layer: Layer = { onBack: () => back(), isInSight: () => isPageShown(), isForwardFree };
    layers.push(layer);
    addEntry();
    return () => {
      layers.splice(layers.indexOf(layer), 1);
    };
  }, [isOpen, isForwardFree]);
};

/** The page is left; the browser's "back" opens the app again. */
export const leaveApp = () => {
  location.assign('about:blank');
};
