/** Cache: copies of data on the device. The app shows them after its start until the server has answered. */
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import { anything, type Id, id, isSame, list, record, type Shape, text } from '../records/shape';

interface Copy<Value> {
  read: () => Promise<Value | null>;
  write: (value: Value) => unknown;
}

/**
 * A copy of a value under a `key` of the storage. If several values share the key, such as the songs of each
 * album, the `subject` says which one is meant. Reading a copy of another subject gives null.
 */
export function copyOf<Value>(key: string, kind: Shape<Value>, subject: string): Copy<Value> {
  if (subject === '') return onDevice(key, kind);
  const { read, write } = onDevice(key, record({ subject: text, value: anything }));
  return {
    read: async () => {
      const copy = await read();
      return copy?.subject === subject ? (kind.read(copy.value) ?? null) : null;
    },
    write: (value) => write({ subject, value }),
  };
}

const memberRow = record({ user_id: id }) as Shape<{ user_id: Id; [field: string]: unknown }>;

/**
 * Copies of something that each member has, such as their posts. The storage holds a list with a row for each
 * member, whose copy is in the row's `field`. Only the `most` latest rows are kept.
 */
export function copiesByMember<Value>(
  key: string,
  field: string,
  kind: Shape<Value>,
  most = Infinity,
) {
  const rows = onDevice(key, list(memberRow));
  return (member: Id): Copy<Value> => ({
    read: async () => {
      const row = (await rows.read())?.find(({ user_id }) => isSame(user_id, member));
      return kind.read(row?.[field]) ?? null;
    },
    write: (value) =>
      rows.update((known) => {
        const others = (known ?? []).filter(({ user_id }) => !isSame(user_id, member));
        return [...others, { user_id: member, [field]: value }].slice(-most);
      }),
  });
}

/** Reads a copy and shows it if the value is still missing. Otherwise the server has answered first. */
export async function showCopy<Value>(
  copy: Pick<Copy<Value>, 'read'>,
  isMissing: () => boolean,
  show: (value: Value) => unknown,
) {
  if (!isMissing()) return;
  const isSameLogin = sameLogin();
  const value = await copy.read();
  if (value !== null && isSameLogin() && isMissing()) show(value);
}
