/** Cache: what a start shows of an earlier run, until the server has answered. */
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import { anything, record, type Shape, text } from '../records/shape';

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
