import { deleteFile } from '@/platform/files';
import { withLock } from '@/platform/lock';

import { parsed, storage } from '../device/storage';
import { showToast } from '../device/toast';
import { type Entry, filesIn, OUTBOX } from '../records/outbox';
import { anything, optional, record, type Shape, text } from '../records/shape';
import { change, Store } from '../store/Store';
import { ManageData } from './ManageData';
import { isOnline, onSocket } from './socket';

interface Kind<Content> {
  /** Reads what the device has kept. */
  reads: Shape<Content>;
  /**
   * Sends an entry once. The area hears the answers, and says `sent` or `refused`. What needs its time, such
   * as an upload, gives the promise of its end.
   */
  send(entry: Entry<Content>): void | Promise<void>;
  /** What a member calls it, where that isn't the name of the kind. */
  nameOf?(content: Content): string;
  /** Entries of one line go one at a time, in order, such as the messages to one person. */
  lineOf?(content: Content): string;
  /** Another tab has sent or discarded an entry, and what the server said of it may have gone unheard here. */
  doneElsewhere?(content: Content): void;
}

/** An answer that comes later still counts. */
const PATIENCE = 15_000;
const UNKEPT = "This can't be kept on your device. Leave the app open until it has gone out.";
const own = () => String(ManageData.LoginUserID);
const placeOf = (owner: string) => `${OUTBOX}${owner} `;
const keyOf = ({ owner, number }: Entry) => placeOf(owner) + number;

/** An entry as the device keeps it. */
const copy = record({ kind: text, content: anything, reason: optional(text) });

const kinds = new Map<string, Kind<unknown>>();
/** Those that lie on the device as they are: it had room for them. */
const kept = new Set<number>();
/** Ends the waiting for an answer. */
const awaited = new Map<number, () => void>();
let lastNumber = 0;

const entries = () => Store.getState().globalReducer.outbox;
const entryOf = (number: number) => entries().find((entry) => entry.number === number);
const show = (next: Entry[]) => Store.dispatch(change('OUTBOX_STATE_CHANGE', next));
const showAs = (news: Partial<Entry>, isMeant: (entry: Entry) => boolean) =>
  show(entries().map((entry) => (isMeant(entry) ? { ...entry, ...news } : entry)));

/** Higher than every one before it, and not the one that another tab takes at the same moment. */
function newNumber() {
  const now = Date.now() * 1000 + Math.floor(Math.random() * 1000);
  return (lastNumber = Math.max(now, lastNumber + 1));
}

const copyOf = ({ kind, content, reason }: Entry) => JSON.stringify({ kind, content, reason });

function readCopy(text: string | null): Omit<Entry, 'number' | 'owner'> | undefined {
  const entry = copy.read(parsed(text));
  const content = entry && kinds.get(entry.kind)?.reads.read(entry.content);
  if (content === undefined) return undefined;
  const { kind, reason } = entry!;
  return { kind, content, reason, state: reason === undefined ? 'waiting' : 'refused' };
}

/** Puts an entry on the device. Nobody could tell later on whose it is while that isn't known. */
async function keep(entry: Entry) {
  const { number, owner } = entry;
  if (!owner) return;
  // What another tab has discarded isn't brought back.
  const write = kept.has(number) ? storage.replace : storage.write;
  await write(keyOf(entry), copyOf(entry)).then(
    () => kept.add(number),
    () => kept.delete(number),
  );
}

function forget(number: number) {
  const entry = entryOf(number);
  if (!entry) return;
  show(entries().filter((other) => other !== entry));
  storage.remove([keyOf(entry)]).catch(() => undefined);
  awaited.get(number)?.();
}

function refuse(number: number, reason: string) {
  const entry = entryOf(number);
  if (!entry) return;
  showAs({ state: 'refused', reason }, (other) => other === entry);
  void keep({ ...entry, reason });
  awaited.get(number)?.();
}

const lineOf = ({ kind, number, content }: Entry) =>
  `${kind} ${kinds.get(kind)?.lineOf?.(content) ?? number}`;

const triedLater = new Map<string, ReturnType<typeof setTimeout>>();

/** An answer can also be lost on a connection that holds, and then no next one comes to try again. */
function tryLater(line: string) {
  clearTimeout(triedLater.get(line));
  const timer = setTimeout(() => {
    triedLater.delete(line);
    void sendLine(line);
  }, PATIENCE);
  triedLater.set(line, timer);
}

/** Sends what waits in a line, oldest first. After one without an answer all others wait with it. */
function sendLine(line: string) {
  const isHere = (state: Entry['state']) => (entry: Entry) =>
    entry.state === state && lineOf(entry) === line;
  const next = () => entries().find(isHere('sending'));
  showAs({ state: 'sending' }, isHere('waiting'));
  return withLock(`outbox ${line}`, async () => {
    for (let entry = next(); entry && (await deliver(entry)); entry = next());
    if (!next()) return;
    showAs({ state: 'waiting' }, isHere('sending'));
    if (isOnline()) tryLater(line);
  });
}

/** Whether the entry is done with: it was sent, refused, taken back, or now goes on in another line. */
async function deliver(entry: Entry): Promise<boolean> {
  const { number, kind } = entry;
  const isSending = () => {
    const now = entryOf(number);
    return now?.state === 'sending' && lineOf(now) === lineOf(entry);
  };
  await lookAgain(entry);
  const found = entryOf(number);
  // Its file is uploaded already.
  if (found && lineOf(found) !== lineOf(entry)) void sendLine(lineOf(found));
  if (!found || !isSending()) return true;
  // Nobody's words go out under another's name.
  if (!isOnline() || found.owner !== own()) return false;

  await new Promise<void>((end) => {
    const timer = setTimeout(end, PATIENCE);
    awaited.set(number, () => {
      clearTimeout(timer);
      end();
    });
    const upload = kinds.get(kind)!.send(found);
    if (!upload) return;
    clearTimeout(timer);
    awaited.delete(number);
    void upload.then(end, end);
  });
  awaited.delete(number);
  return !isSending();
}

/** What another tab has done with an entry meanwhile is done here too. */
async function lookAgain(before: Entry) {
  const { number, owner, kind, content } = before;
  if (!owner) return;
  const text = await storage.read(keyOf(before)).catch(() => undefined);
  const entry = entryOf(number);
  if (!entry || !kept.has(number) || text === undefined || text === copyOf(entry)) return;
  if (text === null) {
    forget(number);
    kinds.get(kind)?.doneElsewhere?.(content);
  }
  const found = readCopy(text);
  if (found?.state === 'waiting') found.state = entry.state;
  if (found) showAs(found, (other) => other === entry);
}

/** What was written before the app knew by whom gets its owner, and a place on the device. */
function claim(owner: string) {
  const unowned = entries().filter((entry) => !entry.owner);
  showAs({ owner }, (entry) => unowned.includes(entry));
  unowned.forEach((entry) => void keep({ ...entry, owner }));
}

/** Nobody comes back for what was left by a member before this one. */
function discardStrangers(copies: { key: string; text: string | null }[]) {
  if (copies.length === 0) return;
  const files = copies.flatMap(({ text }) => filesIn(text));
  files.forEach((file) => void deleteFile(file).catch(() => undefined));
  storage.remove(copies.map(({ key }) => key)).catch(() => undefined);
}

/**
 * Takes up what the member has left in an earlier run, an earlier login or another tab, and sends all that
 * waits.
 */
export async function takeUp() {
  const owner = own();
  if (!owner) return;
  claim(owner);
  const keys = await storage.keys(OUTBOX).catch(() => []);
  const copies = await Promise.all(
    keys.map(async (key) => ({ key, text: await storage.find(key) })),
  );
  if (owner !== own()) return;

  const place = placeOf(owner);
  discardStrangers(copies.filter(({ key }) => !key.startsWith(place)));
  const found = copies.flatMap(({ key, text }): Entry[] => {
    const number = Number(key.slice(place.length));
    const entry = key.startsWith(place) ? readCopy(text) : undefined;
    if (!entry || entryOf(number)) return [];
    kept.add(number);
    return [{ number, owner, ...entry }];
  });
  show([...entries(), ...found].sort((a, b) => a.number - b.number));
  // The clock may have been set back since.
  lastNumber = Math.max(lastNumber, ...found.map(({ number }) => number));
  new Set(entries().map(lineOf)).forEach((line) => void sendLine(line));
}

let lastOwner = '';
/** Who has signed in is known only after a moment. */
Store.subscribe(() => {
  if (own() === lastOwner) return;
  lastOwner = own();
  void takeUp();
});
onSocket('connect', () => void takeUp());
onSocket('disconnect', () => {
  awaited.forEach((end) => end());
  triedLater.forEach(clearTimeout);
});

/** What a member calls an entry, such as "picture". */
export const nameOf = ({ kind, content }: Entry) => kinds.get(kind)?.nameOf?.(content) ?? kind;

/**
 * What a member writes waits here, and on the device, until the server is known to have it. An area says
 * once how its kind of entry is sent.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  void takeUp();

  /**
   * Ends with the first try, and says how it stands then: undefined when the entry has arrived. Where it has to
   * wait, the member is told so.
   */
  async function tried(entry: Entry, toldIfWaiting?: string) {
    await Promise.all([keep(entry), sendLine(lineOf(entry))]);
    const state = entryOf(entry.number)?.state;
    if (state === 'waiting') showToast(kept.has(entry.number) ? toldIfWaiting : UNKEPT);
    return state;
  }

  return {
    /** Those of this kind among the entries of the store. */
    among: (all: Entry[]) => all.filter((entry) => entry.kind === name) as Entry<Content>[],

    add(content: Content, toldIfWaiting?: string) {
      const number = newNumber();
      const entry: Entry = { number, owner: own(), kind: name, content, state: 'sending' };
      show([...entries(), entry]);
      return tried(entry, toldIfWaiting);
    },

    sendAgain({ number, owner, content }: Entry<Content>, toldIfWaiting?: string) {
      const entry: Entry = { number, owner, kind: name, content, state: 'sending' };
      show(entries().map((other) => (other.number === number ? entry : other)));
      return tried(entry, toldIfWaiting);
    },

    /** The server has it. May be said more than once. */
    sent: forget,
    /** The server won't have it: the member sends it again or discards it. */
    refused: refuse,
    discard: forget,
  };
}
