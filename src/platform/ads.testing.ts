import { act } from '@testing-library/react';
import type { AdEvent } from './ads';

const listeners = new Set<(event: AdEvent) => void>();

/** Every ad of a test that mocks `ads` with this file. Nothing comes of it but what the test tells. */
export const ad = {
  isLoaded: false,
  load: jest.fn(),
  show: jest.fn(async () => {}),
  subscribe(listener: (event: AdEvent) => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
export const createAd = () => ad;

export const tellOfAd = (event: AdEvent) =>
  act(async () => {
    for (const listener of [...listeners]) listener(event);
  });
