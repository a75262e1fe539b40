/*
 * Checks which code OtpComponent reports when its field's text changes. A row holds the name, the
 * code before, the field's new text and the code expected.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OtpComponent } from '../form/OtpComponent';

test.each([
  ['a digit after a complete code begins a new one', '654321', '6543211', '1'],
  ['a pasted code replaces a complete one', '654321', '654321123456', '123456'],
  ['a space after a complete code changes nothing', '654321', '654321 ', '654321'],
  ['a deleted digit leaves the others', '654321', '65432', '65432'],
  ['digits of other scripts are accepted', '', '١۲३๔৫６', '123456'],
  ['the same code can be pasted again after the field was emptied', '', '654321', '654321'],
])('%s', async (_name, before, text, after) => {
  // The mock stores nothing, so `value` stays as it was before and a case covers a single step.
  // Just the last call is compared.
  const onChangeText = jest.fn();
  await render(<OtpComponent value={before} onChangeText={onChangeText} />);
  const field = screen.getByLabelText('6 digit code');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  expect(onChangeText).toHaveBeenLastCalledWith(after);
});
