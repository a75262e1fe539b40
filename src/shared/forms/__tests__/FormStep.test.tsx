/*
 * Takes a step with two required questions from empty to complete, as a member would. The form's
 * state lives in `Step`, which merges each change as `onFill` expects, and the toasts show which
 * question stopped the button.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { showToast } from '@/core/device/toast';

import { type Field, type Form, needed } from '../fields';
import { FormStep } from '../FormStep';

jest.mock('@/core/device/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/views/DateTimePicker', () => ({ DateTimePicker: () => null }));
// React Native loads its components when they are first drawn. This takes long on a busy machine.
jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The ids 9 and 4 differ from the positions in the list, so the expected "4" can only come from
 * the id of the chosen option.
 */
const fields: Field[] = [
  needed('diet', 'Diet', 'Please select a diet.', { kind: 'choice', choices: { 1: 'Vegan' } }),
  needed('religion', 'Religion', 'Please select a religion.', {
    kind: 'pick',
    options: [
      { id: 9, name: 'Hindu' },
      { id: 4, name: 'Christian' },
    ],
  }),
];

function Step({ onDone }: { onDone: (form: Form) => void }) {
  const [form, setForm] = useState<Form>({ diet: '', religion: '' });
  return (
    <FormStep
      title="About you"
      fields={fields}
      form={form}
      onFill={(change) => setForm({ ...form, ...change })}
      button="Continue"
      onDone={() => onDone(form)}
    />
  );
}

test('a step ends only when all questions are answered, and shows the first one that isn’t', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const press = async (role: string, name: string) => {
    await user.press(screen.getByRole(role, { name }));
    await act(() => jest.advanceTimersByTime(1000));
  };
  const onDone = jest.fn();
  await render(
    <OverlayHost>
      <Step onDone={onDone} />
    </OverlayHost>,
  );

  await press('button', 'Continue');
  expect(showToast).toHaveBeenLastCalledWith('Please select a diet.');
  await press('radio', 'Vegan');
  await press('button', 'Continue');
  expect(showToast).toHaveBeenLastCalledWith('Please select a religion.');
  await press('button', 'Religion: none chosen');
  await press('radio', 'Christian');
  await press('button', 'Continue');
  // A single call shows that the two presses with a question still open didn't end the step. The
  // answers are strings: "1" is the key of the choice, and "4" comes from the number 4.
  expect(onDone.mock.calls).toEqual([[{ diet: '1', religion: '4' }]]);
});
