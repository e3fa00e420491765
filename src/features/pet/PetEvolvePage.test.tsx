/*
 * Lets the page's query fail, then announces that the network is back, and expects the query to be
 * sent once more without a touch from the user.
 */
import { act, screen } from '@testing-library/react';
import { ScreenName } from '#/app/routes/routeNames';
import { showPage } from '#/app/showPage.testing';
import { PetEvolvePage } from './PetEvolvePage';

test('what failed to load is asked for anew once the server is back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  globalThis.fetch = jest.fn(async () => ({ ok: true }) as Response);
  const server = await showPage({ [ScreenName.PET_EVOLVE_PAGE]: PetEvolvePage });
  await act(async () => server.rejectMostRecentOperation(new Error('offline')));
  expect(screen.getByText(/Check your network connection/)).toBeTruthy();
  // Nothing may be pending here, or the one operation counted at the end could be a leftover and
  // not the new request.
  expect(server.getAllOperations()).toEqual([]);

  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  await act(async () => window.dispatchEvent(new Event('online')));
  expect(server.getAllOperations()).toHaveLength(1);
});
