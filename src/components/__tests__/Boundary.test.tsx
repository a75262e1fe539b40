/*
 * Checks that Boundary replaces failing content with a message, calls `onFault`, and renders the
 * content anew on request.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Boundary } from '../status/Boundary';

test('an error while rendering shows a message, and the content can be tried again', async () => {
  // React reports caught rendering errors here, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const record: { name: string | null } = { name: null };
  // The `!` quiets just the type checker: with null this throws.
  const Name = () => <Text>{record.name!.toUpperCase()}</Text>;
  // Changes a plain object, which causes no rendering by itself.
  const mend = jest.fn(() => (record.name = 'Anna'));
  await render(
    <Boundary onFault={mend}>
      <Name />
    </Boundary>,
  );
  expect(screen.queryByText('ANNA')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }), { nativeEvent: {} });
  expect(screen.getByText('ANNA')).toBeOnTheScreen();
  expect(mend).toHaveBeenCalledTimes(1);
});
