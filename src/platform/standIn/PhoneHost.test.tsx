import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { act } from 'react';
import { showActionSheet } from '#/platform/actionSheet';
import { Alert } from '#/platform/alert';
import { PhoneHost } from './PhoneHost';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('asks one question after the other and takes one answer to each', () => {
  render(<PhoneHost />);
  const save = jest.fn(() => Alert.alert('Saved'));
  act(() => {
    Alert.alert('Save it?', undefined, [
      { text: 'No', style: 'cancel' },
      { text: 'Yes', onPress: save },
    ]);
    Alert.alert('Connection lost');
  });

  const yes = screen.getByRole('button', { name: 'Yes' });
  act(() => {
    yes.click();
    yes.click();
  });
  expect(save).toHaveBeenCalledTimes(1);

  for (const title of ['Connection lost', 'Saved']) {
    expect(screen.getAllByRole('alertdialog')).toEqual([screen.getByLabelText(title)]);
    press('OK');
  }
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

const pressBack = async () => {
  await pause();
  history.back();
  await pause();
};

test('the back button takes the cancel button, and leaves a question without one open', async () => {
  render(<PhoneHost />);
  const choose = jest.fn();
  act(() => {
    showActionSheet({ options: ['Delete', 'Cancel'], cancelButtonIndex: 1 }, choose);
    Alert.alert('Please update');
  });
  await pressBack();
  await waitFor(() => expect(choose.mock.calls).toEqual([[1]]));
  await pressBack();
  await pressBack();
  expect(screen.getByLabelText('Please update')).toBeTruthy();
});
