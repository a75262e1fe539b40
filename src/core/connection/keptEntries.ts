import { deleteFile } from '@/platform/files';

import { parsed, storage } from '../device/storage';
import { type Entry, filesIn, OUTBOX } from '../records/outbox';
import { anything, optional, record, type Shape, text } from '../records/shape';
import { ManageData } from './ManageData';

/** An entry as the device keeps it. */
const copy = record({ kind: text, content: anything, reason: optional(text) });

/** How the content of each kind of entry is read. */
export const contents = new Map<string, Shape<unknown>>();

/** The id of the member who is signed in; "" until it is known. */
export const own = () => String(ManageData.LoginUserID);

/** What lies under this waits for the next login of its owner, and is gone once somebody else has signed in. */
export const keysOf = (owner: string) => `${OUTBOX}${owner} `;
const keyOf = ({ owner, number }: Entry) => keysOf(owner) + number;

/** Those that lie on the device as they are: it had room for them. */
const kept = new Set<number>();
export const isKept = ({ number }: Entry) => kept.has(number);

const copyOf = ({ kind, content, reason }: Entry) => JSON.stringify({ kind, content, reason });

function readCopy(text: string | null): Omit<Entry, 'number' | 'owner'> | undefined {
  const entry = copy.read(parsed(text));
  const content = entry && contents.get(entry.kind)?.read(entry.content);
  if (content === undefined) return undefined;
  const { kind, reason } = entry!;
  return { kind, content, reason, state: reason === undefined ? 'waiting' : 'refused' };
}

/** Puts an entry on the device. Nobody could tell later on whose it is while that isn't known. */
export async function keep(entry: Entry) {
  const { number, owner } = entry;
  if (!owner) return;
  // What another tab has discarded isn't brought back.
  const write = kept.has(number) ? storage.replace : storage.write;
  await write(keyOf(entry), copyOf(entry)).then(
    () => kept.add(number),
    () => kept.delete(number),
  );
}

export const removeCopy = (entry: Entry) =>
  void storage.remove([keyOf(entry)]).catch(() => undefined);

/** What another tab has made of an entry: null where it is done with, undefined where nothing is new. */
export async function changedCopy(entry: Entry) {
  if (!entry.owner) return undefined;
  const text = await storage.read(keyOf(entry)).catch(() => undefined);
  if (!isKept(entry) || text === undefined || text === copyOf(entry)) return undefined;
  return text === null ? null : readCopy(text);
}

/** Nobody comes back for what was left by a member before this one. */
async function discardStrangers(keys: string[]) {
  if (keys.length === 0) return;
  const copies = await Promise.all(keys.map(storage.find));
  copies.flatMap(filesIn).forEach((file) => void deleteFile(file).catch(() => undefined));
  await storage.remove(keys).catch(() => undefined);
}

/** What the member has left on the device, but for the entries with these numbers. */
export async function readKept(known: Set<number>): Promise<Entry[]> {
  const owner = own();
  const start = keysOf(owner);
  const keys = await storage.keys(OUTBOX).catch(() => []);
  if (!owner || owner !== own()) return [];
  void discardStrangers(keys.filter((key) => !key.startsWith(start)));
  const numbers = keys
    .filter((key) => key.startsWith(start))
    .map((key) => Number(key.slice(start.length)))
    .filter((number) => !known.has(number));
  const copies = await Promise.all(numbers.map((number) => storage.find(start + number)));
  return copies.flatMap((text, index) => {
    const found = readCopy(text);
    if (!found) return [];
    kept.add(numbers[index]);
    return [{ number: numbers[index], owner, ...found }];
  });
}
