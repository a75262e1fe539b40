/*
 * Checks that an unsent text is forgotten when the login ends, and that a request dropped by then
 * doesn't bring it back.
 */
import { endLogin } from '@/core/connection/session';

import { keepText, unsentText } from '../unsentTexts';

test('the next member doesn’t find the text of a post that could not be sent', async () => {
  keepText({ kind: 'noAnswer' }, 'Written by Anna');
  expect(unsentText()).toBe('Written by Anna');
  await endLogin();
  expect(unsentText()).toBeUndefined();
  // The request was still running when the login ended.
  keepText({ kind: 'dropped' }, 'Written by Anna');
  expect(unsentText()).toBeUndefined();
});
