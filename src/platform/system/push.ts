import * as Notifications from 'expo-notifications';
import { SQLiteStorage } from 'expo-sqlite/kv-store';

import { isPhysicalPhone, platformName } from './device';
import { deliverPush } from './pushTaps';

export { deliverPush, onPushTap, type PushData } from './pushTaps';

const CHANNELS = [
  { id: 'VelloraAlert', name: 'VelloraAlert' },
  { id: 'Chat Notification', name: 'ChatNotification' },
];

/** The ids of taps that were handled already. */
const taken = new Set<string>();

const idOf = ({ notification }: Notifications.NotificationResponse) =>
  `${notification.request.identifier} ${notification.date}`;

function takeTap(response: Notifications.NotificationResponse) {
  const { content, trigger } = response.notification.request;
  // The tap that started the app is reported twice: as the last response and as an event. Android reports it
  // again each time it recreates the app's activity.
  const tap = idOf(response);
  if (taken.has(tap)) return;
  taken.add(tap);

  // On an iPhone, the data of some messages is in `trigger` instead of `content`.
  const beside = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const data: Record<string, unknown> = content.data ?? beside ?? {};
  const text = (value: unknown) => (value == null ? undefined : String(value));
  if (!data.type) return;
  deliverPush({
    type: text(data.type),
    postId: text(data.postId),
    chat_unique_code: text(data.chat_unique_code),
  });
}

Notifications.addNotificationResponseReceivedListener(takeTap);
const openingTap = Notifications.getLastNotificationResponse();
if (openingTap) {
  if (hasOpenedBefore(idOf(openingTap))) taken.add(idOf(openingTap));
  else takeTap(openingTap);
}

/**
 * Whether this tap already opened the app the last time. If Android has closed the app in the background, it
 * reports the old tap again when the person returns to the app.
 */
function hasOpenedBefore(tap: string): boolean {
  try {
    const store = new SQLiteStorage('openingTap');
    const last = store.getItemSync('last');
    store.setItemSync('last', tap);
    return last === tap;
  } catch {
    return false;
  }
}

/** Sets how messages are shown if they arrive while the app is open. */
export function presentInForeground(rule: { alert: boolean; sound: boolean; badge: boolean }) {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: rule.alert,
      shouldShowList: rule.alert,
      shouldPlaySound: rule.sound,
      shouldSetBadge: rule.badge,
    }),
  });
}

/** Removes the messages that the phone still shows. */
export const clearPushes = () => Notifications.dismissAllNotificationsAsync();

function createChannels() {
  for (const { id, name } of CHANNELS) {
    Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: '#FF231F7C',
    }).catch(() => undefined);
  }
}

/** Shows a notification of this app, if the person allows that. */
export async function announce(title: string, body: string, data: Record<string, string>) {
  const { TIME_INTERVAL } = Notifications.SchedulableTriggerInputTypes;
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data },
    trigger: { type: TIME_INTERVAL, seconds: 1 },
  });
}

async function isAllowed(): Promise<boolean> {
  const held = await Notifications.getPermissionsAsync();
  if (held.status === 'granted') return true;
  return (await Notifications.requestPermissionsAsync()).status === 'granted';
}

/** The address of this phone for push messages; "" on an emulator or without permission. */
export async function getPushToken(): Promise<string> {
  if (!isPhysicalPhone) return '';
  if (platformName === 'android') createChannels();
  if (!(await isAllowed())) return '';
  const token =
    platformName === 'android'
      ? await Notifications.getDevicePushTokenAsync()
      : await Notifications.getExpoPushTokenAsync();
  return String(token.data);
}
