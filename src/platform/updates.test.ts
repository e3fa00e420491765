import { AppState } from 'react-native';
import { restart } from './restart';
import { useSettings } from './settings';
import { updates } from './updates';

jest.mock('./restart', () => ({ restart: jest.fn() }));

test.each([
  ['a mandatory update is installed at once', true],
  ['any other waits until the app next comes back', false],
])('%s', async (_, isMandatory) => {
  const label = `v${Number(isMandatory)}`;
  useSettings.setState({ isLoaded: true, update: { label, isMandatory } });
  let comeBack = (_state: 'active') => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    comeBack = listener;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });

  await updates.sync();
  if (!isMandatory) {
    expect(await updates.getInstalled()).not.toEqual({ label });
    comeBack('active');
    expect(restart).toHaveBeenCalledTimes(1);
  }
  expect(await updates.getInstalled()).toEqual({ label });
});
