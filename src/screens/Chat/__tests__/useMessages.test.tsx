/*
 * Tests that the useMessages hook stops asking for older messages after a read has failed.
 * readPage is mocked while the rest of its module stays real, so PAGE keeps its true value. The
 * hook runs inside a Provider with the app's own Store.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { PAGE, readPage } from '@/core/chat/reading';
import { ManageData } from '@/core/connection/ManageData';
import type { ChatMessageRow } from '@/core/records/chat';
import { Store } from '@/core/store/Store';

import { useMessages } from '../useMessages';

jest.mock('@/core/chat/reading', () => ({
  ...jest.requireActual<object>('@/core/chat/reading'),
  readPage: jest.fn(),
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={Store}>{children}</Provider>
);
const partner = { user_id: '7', full_name: 'Ruth', profile_image: '', chat_unique_code: 'c7' };
/**
 * A page of full length, with ids from m0 up to PAGE - 1, so that no two rows count as the same
 * message.
 */
const page = Array.from(
  { length: PAGE },
  (_, index) => ({ message_id: `m${index}`, chat_unique_code: 'c7' }) as ChatMessageRow,
);

test('older messages that can’t be read are only read again by the button', async () => {
  ManageData.LoginUserID = '1';
  // The first call gets the page, and each call after it is rejected.
  jest.mocked(readPage).mockResolvedValueOnce(page).mockRejectedValue(new Error('No database'));
  const { result } = await renderHook(() => useMessages(partner), { wrapper });
  expect(result.current.messages).toHaveLength(PAGE);

  // A list calls this after each render for as long as its end is near.
  for (let times = 0; times < 3; times++)
    await act(async () => void (await result.current.loadOlder()));
  expect(result.current.failed).toBe(true);
  // One call for the first page and one for the first loadOlder. The other two rounds of the loop
  // must add none.
  expect(readPage).toHaveBeenCalledTimes(2);
});
