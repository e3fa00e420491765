/*
 * Checks that the time limit of the scene is enough to call `onFinish` once: 5000 ms go past its
 * 3000.
 */
import { act, render } from '@testing-library/react';
import { PetEvolutionProceedingTemplate } from './PetEvolutionProceedingTemplate';

test('goes on though its picture never comes', () => {
  jest.useFakeTimers();
  const onFinish = jest.fn();
  render(<PetEvolutionProceedingTemplate onFinish={onFinish} />);
  act(() => jest.advanceTimersByTime(5000));
  expect(onFinish).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
