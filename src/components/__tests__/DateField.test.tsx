/*
 * Checks that a date field still opens its picker when no day lies within its limits.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';

const open = jest.fn(async () => ({ action: 'dismissedAction' }));
// These have to be in place before DateField loads. An import would be hoisted above them, hence
// the `requireActual` below.
Object.assign(NativeModules, {
  RNCDatePicker: { open, dismiss: async () => false },
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
});
const { DateField } = jest.requireActual<typeof import('../form/DateField')>('../form/DateField');

// For example, a job that began yesterday in Sydney hasn't begun yet in Los Angeles.
test('the picker also opens if the earliest day is after the latest one', async () => {
  // Months count from 0: 3 January as the earliest day, 2 January as the latest.
  const days = { earliest: new Date(2024, 0, 3), latest: new Date(2024, 0, 2) };
  await render(<DateField title="To" value="" onChange={() => undefined} {...days} />);
  await userEvent.press(screen.getByRole('button'));
  // `getByText` throws if nothing matches, so it is a check without an `expect`.
  if (Platform.OS === 'android') expect(open).toHaveBeenCalled();
  else screen.getByText('Confirm');
});
