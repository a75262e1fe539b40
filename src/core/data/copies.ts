/** Cache: what a start shows of an earlier run, until the server has answered. */
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import { anything, type Id, id, isSame, list, record, type Shape, text } from '../records/shape';

interface Copy<Value> {
  read: () => Promise<Value | null>;
  write: (value: Value) => unknown;
}

/**
 * A copy of what the store holds under some key, by the key of the storage. Where that is one of many, such
 * as the songs of an album, the copy tells by the `subject` which one it is of.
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
 * Copies of something that every member has, such as their posts: a list of rows in the storage, each with
 * one copy in its `field`. Of more than `most` the oldest go.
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

/** Shows what an earlier run has kept, unless something newer is shown by then. */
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
