import { Platform } from 'react-native';

export const phone = { isLocked: false };

const WHEN_UNLOCKED = 5;
export const AFTER_FIRST_UNLOCK = 0;

const items = new Map<string, { text: string; accessible: number }>();

/** A locked iPhone neither reads nor writes an item, unless it was stored with `AFTER_FIRST_UNLOCK`. */
function unlock(accessible: number) {
  const isReadable = !phone.isLocked || Platform.OS !== 'ios' || accessible === AFTER_FIRST_UNLOCK;
  if (!isReadable) throw new Error('User interaction is not allowed.');
}

export async function getItemAsync(key: string) {
  const item = items.get(key);
  if (item) unlock(item.accessible);
  return item?.text ?? null;
}

/** An item that exists already keeps its setting, unless another one is given. */
export async function setItemAsync(
  key: string,
  text: string,
  { keychainAccessible }: { keychainAccessible?: number } = {},
) {
  const before = items.get(key)?.accessible ?? AFTER_FIRST_UNLOCK;
  const accessible = keychainAccessible ?? items.get(key)?.accessible ?? WHEN_UNLOCKED;
  unlock(before);
  unlock(accessible);
  items.set(key, { text, accessible });
}

/** This also works while the phone is locked. */
export async function deleteItemAsync(key: string) {
  items.delete(key);
}
