import type { ReactNode } from 'react';
import { create } from 'zustand';

type Draw = (close: () => void) => ReactNode;
export type Layer = { id: number; draw: Draw; close: () => void };

export const useLayers = create<{ layers: Layer[] }>(() => ({ layers: [] }));

let lastId = 0;

/** Draws something of the phone above the whole app until it is closed. */
export const showLayer = (draw: Draw): (() => void) => {
  const id = ++lastId;
  const close = () =>
    useLayers.setState(({ layers }) => ({ layers: layers.filter((layer) => layer.id !== id) }));
  useLayers.setState(({ layers }) => ({ layers: [...layers, { id, draw, close }] }));
  return close;
};
