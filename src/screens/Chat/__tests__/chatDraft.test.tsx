/*
 * Checks that useChatDraft keeps a draft beyond the life of the component, but not beyond the
 * member's login. The tests use the app's real store, so the steps within a test build on each
 * other.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { beginLogin, endLogin } from '@/core/connection/session';
import { Store } from '@/core/store/Store';

import { useChatDraft } from '../useChatDraft';

const ruth = { user_id: 3, full_name: 'Ruth', profile_image: '' };
const voice = { uri: 'file:///voice.m4a', type: 'audio/m4a', name: 'recording.m4a' };

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={Store}>{children}</Provider>
);
const openChat = () => renderHook(() => useChatDraft(ruth), { wrapper });

test('a recording that ends after its chat was closed is kept, but not for the next member', async () => {
  await beginLogin('Anna');
  const first = await openChat();
  await first.unmount();
  // Writes through the closed chat's last result, as a recorder that finishes late would. The next
  // opening must find the recording.
  first.result.current.write({ voice });
  const second = await openChat();
  expect(second.result.current.voice).toEqual(voice);
  await second.unmount();

  await endLogin();
  // This write comes after Anna's logout, so Joel must not find her recording in his chat with the
  // same partner.
  second.result.current.write({ voice });
  await beginLogin('Joel');
  expect((await openChat()).result.current.voice).toBeUndefined();
});
