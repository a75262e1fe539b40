/*
 * Tests the push module as a phone runs it, from the start of the app to taps and the token.
 * `phone` holds what the system would answer, and the mocks read it at each call, so a test can
 * change it at any time. `startApp` loads the module with fresh state, while `mockKept` outlives
 * it, as storage outlives a restart. Whatever must be known at the start, such as `openingTap`,
 * has to be set before `startApp`.
 */
import type { NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

type Push = typeof import('../system/push');

const phone = {
  isDevice: true,
  /** The permission before the app asks for it, and afterwards. */
  permission: ['granted', 'granted'],
  questions: 0,
  channels: {} as Record<string, { name: string }>,
  openingTap: null as NotificationResponse | null,
  tap: (_response: NotificationResponse) => {},
};
/**
 * Jest lets a mock factory use outer variables only if their names begin with `mock`.
 */
const mockPhone = phone;

const mockKept = new Map<string, string>();
jest.mock('expo-sqlite/kv-store', () => ({
  SQLiteStorage: class {
    getItemSync = (key: string) => mockKept.get(key) ?? null;
    setItemSync = (key: string, text: string) => void mockKept.set(key, text);
  },
}));
jest.mock('expo-device', () => ({
  // A getter, so that each case of the token test can change the answer after the mock was made.
  get isDevice() {
    return mockPhone.isDevice;
  },
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { MAX: 7 },
  addNotificationResponseReceivedListener: (listener: typeof mockPhone.tap) => {
    // Each start replaces the listener, so `phone.tap` reaches the module that was loaded last.
    mockPhone.tap = listener;
  },
  getLastNotificationResponse: () => mockPhone.openingTap,
  getPermissionsAsync: async () => ({ status: mockPhone.permission[0] }),
  requestPermissionsAsync: async () => {
    mockPhone.questions += 1;
    return { status: mockPhone.permission[1] };
  },
  setNotificationChannelAsync: async (id: string, channel: { name: string }) => {
    mockPhone.channels[id] = channel;
  },
  getDevicePushTokenAsync: async () => ({ type: 'android', data: 'token of the phone' }),
  getExpoPushTokenAsync: async () => ({ type: 'expo', data: 'token of the relay' }),
}));

/** Loads the module anew, as a start of the app does. */
function startApp(): Push {
  let push: Push | undefined;
  // Gives the module a registry of its own. Without it, a second start would get the same
  // instance, with all that it remembers.
  jest.isolateModules(() => {
    push = jest.requireActual<Push>('../system/push');
  });
  return push!;
}

const response = (id: string, data: object | null, payload?: object) =>
  ({
    actionIdentifier: 'default',
    notification: {
      date: 1,
      request: { identifier: id, content: { data }, trigger: { type: 'push', payload } },
    },
  }) as unknown as NotificationResponse;

// Message 1 arrives three times, as the opening tap, as an event before anyone listens and as an
// event afterwards, but is heard once. Message 2 has no type and is dropped. Message 3 has no
// data, so its values come from the payload of the trigger, where the number 1 becomes the text
// '1'.
test('listeners get each tapped push message once, with texts as values, and only if it has a type', () => {
  const opening = response('1', { type: '4', postId: 57, 'google.sent_time': 1 });
  phone.openingTap = opening;
  const push = startApp();
  phone.tap(opening);

  const heard: unknown[] = [];
  push.onPushTap((data) => heard.push(data));
  phone.tap(response('2', { 'google.sent_time': 2 }));
  phone.tap(response('3', null, { aps: {}, type: 1, chat_unique_code: 'c9' }));
  phone.tap(opening);

  expect(heard).toEqual([
    { type: '4', postId: '57', chat_unique_code: undefined },
    { type: '1', postId: undefined, chat_unique_code: 'c9' },
  ]);
});

test('a tap that has opened the app isn’t reported again when the phone restarts the app', () => {
  phone.openingTap = response('4', { type: '4' });
  // The phone hands over the same opening tap at both starts. Only what the first one stored can
  // tell the second that it was heard.
  const heard = [1, 2].map(() => {
    const listener = jest.fn();
    startApp().onPushTap(listener);
    phone.tap(phone.openingTap!);
    return listener.mock.calls.length;
  });
  expect(heard).toEqual([1, 0]);
});

const token = Platform.OS === 'android' ? 'token of the phone' : 'token of the relay';

// The second permission is the answer if the app asks. On the emulator it would be 'granted', so
// the empty result shows that nobody was asked. When allowed before, it would be 'denied', so
// asking again would lose the token.
test.each([
  {
    when: 'on an emulator',
    isDevice: false,
    permission: ['denied', 'granted'],
    questions: 0,
    result: '',
  },
  { when: 'when allowed before', permission: ['granted', 'denied'], questions: 0, result: token },
  {
    when: 'when allowed now',
    permission: ['undetermined', 'granted'],
    questions: 1,
    result: token,
  },
  { when: 'when refused', permission: ['undetermined', 'denied'], questions: 1, result: '' },
])('the push token $when', async ({ isDevice = true, permission, questions, result }) => {
  Object.assign(phone, { isDevice, permission, questions: 0, channels: {} });
  expect(await startApp().getPushToken()).toBe(result);
  expect(phone.questions).toBe(questions);

  // The channels don't depend on the permission: they are expected even when it is refused.
  const hasChannels = isDevice && Platform.OS === 'android';
  expect(Object.entries(phone.channels).map(([id, { name }]) => [id, name])).toEqual(
    hasChannels
      ? [
          ['VelloraAlert', 'VelloraAlert'],
          ['Chat Notification', 'ChatNotification'],
        ]
      : [],
  );
});
