/*
 * Checks that a begun comment outlives its field but not the login.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { endLogin } from '@/core/connection/session';

import { CommentField } from '../components/CommentField';

test('a comment that was begun is there when the field opens again, but not for the next member', async () => {
  const open = () =>
    render(<CommentField ref={null} post={7} onCancelAnswer={jest.fn()} onSend={jest.fn()} />);
  const field = () => screen.getByLabelText('Write a Comment');
  const first = await open();
  await userEvent.type(field(), 'Amen');
  // Unmounting discards the component's own state, so the next field can only show a text that was
  // kept outside it.
  await first.unmount();
  const second = await open();
  expect(field()).toHaveDisplayValue('Amen');
  await second.unmount();
  await endLogin();
  await open();
  expect(field()).toHaveDisplayValue('');
});
