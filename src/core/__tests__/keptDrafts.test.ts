/*
 * Follows unsent messages through a reload of the app: they are stored before it, shown once after
 * it, and gone when the login ends. Storage is real, while the store is emptied to imitate a new
 * start.
 */
import { reloadApp } from '@/platform/system/reload';

import { beginLogin, endLogin } from '../connection/session';
import { showKeptDrafts } from '../data/keptDrafts';
import { change, current, Store } from '../store/Store';

jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  // Does nothing, so the test keeps running after `reloadApp`.
  reloadAppAsync: async () => undefined,
}));
jest.mock('../connection/socket', () => ({
  openSocket: async () => undefined,
  closeSocket: () => undefined,
}));

/** Writes a message, and lets the app load itself again. */
async function write(text: string) {
  // Only the first draft has text. The empty and the undefined one aren't kept.
  change('CHAT_DRAFTS_STATE_CHANGE', { 'CHAT-1': { text }, 'CHAT-2': { text: '' }, 5: undefined });
  await reloadApp();
}

/** The drafts that are shown after the next start. */
async function shownAtStart() {
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await showKeptDrafts();
  return current('CHAT_DRAFTS_STATE_CHANGE');
}

test('a message that is being written stays when the app is loaded again, but only once', async () => {
  await beginLogin('token of Anna');
  await write('See you at');
  expect(await shownAtStart()).toEqual({ 'CHAT-1': { text: 'See you at' } });
  // Showing the drafts uses them up, so a second start finds none.
  expect(await shownAtStart()).toEqual({});
});

test('the next member never sees it', async () => {
  await beginLogin('token of Anna');
  await write('See you at');
  await endLogin();
  await beginLogin('token of Ruth');
  expect(await shownAtStart()).toEqual({});
});
