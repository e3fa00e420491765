/*
 * Checks that a failed capture shares nothing and leaves the hook ready for another press, whose
 * picture then replaces the address in the options.
 */
import { act, renderHook } from '@testing-library/react';
import type { ViewInstance } from 'react-native';
import { capture } from '#/platform/capture';
import { share } from '#/platform/share';
import { useCaptureAndShare } from './useCaptureAndShare';

jest.mock('#/platform/capture');
jest.mock('#/platform/share');

test('a page whose picture can’t be taken may be shared again', async () => {
  const view = { current: {} as ViewInstance };
  const { result } = renderHook(() => useCaptureAndShare(view, { title: 'Our page', url: 'old' }));
  const press = () => act(() => result.current[1].captureAndShare());

  // For one call only, so that the second press gets an answer of its own.
  jest.mocked(capture).mockRejectedValueOnce(new Error('too large'));
  await press();
  // The flag falls after the catch, so a failure ends the capturing too.
  expect(result.current[0]).toBe(false);
  expect(share).not.toHaveBeenCalled();

  jest.mocked(capture).mockResolvedValueOnce('data:picture');
  await press();
  expect(share).toHaveBeenCalledWith({ title: 'Our page', url: 'data:picture' });
});
