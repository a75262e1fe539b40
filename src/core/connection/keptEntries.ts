import { deleteFile } from '@/platform/files/files';

import { parsed, storage } from '../device/storage';
import { type Entry, filesIn, OUTBOX } from '../records/outbox';
import { anything, optional, record, type Shape, text } from '../records/shape';
import { ManageData } from './ManageData';

/** The format in which an entry is stored. */
const copy = record({ kind: text, content: anything, reason: optional(text) });

/** The shape of the content for each kind of entry. */
export const contents = new Map<string, Shape<unknown>>();

/** The id of the signed-in member, or "" until it is known. */
export const ownId = () => String(ManageData.LoginUserID);

/** The beginning of the keys of a member's entries. These are kept until another member signs in. */
export const keysOf = (owner: string) => `${OUTBOX}${owner} `;
const keyOf = ({ owner, number }: Entry) => keysOf(owner) + number;

/** The numbers of the entries that are stored. On a full device, storing an entry can fail. */
const kept = new Set<number>();
export const isKept = ({ number }: Entry) => kept.has(number);

const copyOf = ({ kind, content, reason }: Entry) => JSON.stringify({ kind, content, reason });

function readCopy(text: string | null): Omit<Entry, 'number' | 'owner'> | undefined {
  const entry = copy.read(parsed(text));
  if (!entry) return undefined;
  const { kind, reason } = entry;
  const content = contents.get(kind)?.read(entry.content);
  if (content === undefined) return undefined;
  return { kind, content, reason, state: reason === undefined ? 'waiting' : 'refused' };
}

/** Stores an entry on the device, unless its owner isn't known yet. Later nobody could tell whose it is. */
export async function keep(entry: Entry) {
  const { number, owner } = entry;
  if (!owner) return;
  // An entry that another tab has deleted meanwhile must not come back.
  const write = kept.has(number) ? storage.replace : storage.write;
  await write(keyOf(entry), copyOf(entry)).then(
    () => kept.add(number),
    () => kept.delete(number),
  );
}

export const removeCopy = (entry: Entry) =>
  void storage.remove([keyOf(entry)]).catch(() => undefined);

/**
 * Resolves to an entry as another tab has changed it: to null if it was sent or deleted there, and to
 * undefined if nothing has changed.
 */
export async function changedCopy(entry: Entry) {
  if (!entry.owner) return undefined;
  const text = await storage.read(keyOf(entry)).catch(() => undefined);
  if (!isKept(entry) || text === undefined || text === copyOf(entry)) return undefined;
  return text === null ? null : readCopy(text);
}

/** Deletes the entries of other members and their files, because this member uses the phone now. */
async function discardForeign(keys: string[]) {
  if (keys.length === 0) return;
  const copies = await Promise.all(keys.map(storage.find));
  copies.flatMap(filesIn).forEach((file) => void deleteFile(file).catch(() => undefined));
  await storage.remove(keys).catch(() => undefined);
}

/** The member's stored entries, except those with the given numbers. */
export async function readKept(known: Set<number>): Promise<Entry[]> {
  const owner = ownId();
  const start = keysOf(owner);
  const keys = await storage.keys(OUTBOX).catch(() => []);
  if (!owner || owner !== ownId()) return [];
  void discardForeign(keys.filter((key) => !key.startsWith(start)));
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
