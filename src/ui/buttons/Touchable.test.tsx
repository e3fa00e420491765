import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Touchable } from './Touchable';

test.each([
  { key: 'Delete', does: 'holds', onPress() {} },
  { key: 'Enter', does: 'presses', onPress() {} },
  { key: 'Enter', does: 'holds' },
  { key: 'Enter', does: 'nothing', disabled: true },
])('$key $does', ({ key, does, ...props }) => {
  const hold = jest.fn();
  render(
    <Touchable {...props} onLongPress={() => hold()}>
      <Text>Soup</Text>
    </Touchable>,
  );
  fireEvent.keyDown(screen.getByRole('button'), { key });
  expect(hold).toHaveBeenCalledTimes(does === 'holds' ? 1 : 0);
});
