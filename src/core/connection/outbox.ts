import { withLock } from '@/platform/lock';

import { parsed, storage } from '../device/storage';
import type { Entry } from '../records/outbox';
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
  /** Entries of one line go one at a time, in order, such as the messages to one person. */
  lineOf?(content: Content): string;
  /** Another tab has sent or discarded an entry, and what the server said of it may have gone unheard here. */
  doneElsewhere?(content: Content): void;
}

/** An answer that comes later still counts. */
const PATIENCE = 15_000;
const PREFIX = 'outbox ';
const keyOf = (number: number) => `${PREFIX}${number}`;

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

function readCopy(text: string | null): Omit<Entry, 'number'> | undefined {
  const entry = copy.read(parsed(text));
  const content = entry && kinds.get(entry.kind)?.reads.read(entry.content);
  if (content === undefined) return undefined;
  const { kind, reason } = entry!;
  return { kind, content, reason, state: reason === undefined ? 'waiting' : 'refused' };
}

function keep(entry: Entry) {
  const { number } = entry;
  // What another tab has discarded isn't brought back.
  const write = kept.has(number) ? storage.replace : storage.write;
  write(keyOf(number), copyOf(entry)).then(
    () => kept.add(number),
    () => kept.delete(number),
  );
}

function forget(number: number) {
  if (!entryOf(number)) return;
  show(entries().filter((entry) => entry.number !== number));
  storage.remove([keyOf(number)]).catch(() => undefined);
  awaited.get(number)?.();
}

function refuse(number: number, reason: string) {
  const entry = entryOf(number);
  if (!entry) return;
  showAs({ state: 'refused', reason }, (other) => other === entry);
  keep({ ...entry, reason });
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
  if (!isOnline()) return false;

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
async function lookAgain({ number, kind, content }: Entry) {
  const text = await storage.read(keyOf(number)).catch(() => undefined);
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

/** Takes up what an earlier run or another tab has left, and sends all that waits. */
async function takeUp() {
  const login = ManageData.LoginUserAccessToken;
  const keys = await storage.keys(PREFIX).catch(() => []);
  const texts = await Promise.all(keys.map((key) => storage.read(key).catch(() => null)));
  if (login !== ManageData.LoginUserAccessToken) return;

  const found = keys.flatMap((key, index): Entry[] => {
    const number = Number(key.slice(PREFIX.length));
    const entry = readCopy(texts[index]);
    if (!entry || entryOf(number)) return [];
    kept.add(number);
    return [{ number, ...entry }];
  });
  show([...entries(), ...found].sort((a, b) => a.number - b.number));
  // The clock may have been set back since.
  lastNumber = Math.max(lastNumber, ...found.map(({ number }) => number));
  new Set(entries().map(lineOf)).forEach((line) => void sendLine(line));
}

onSocket('connect', () => void takeUp());
onSocket('disconnect', () => {
  awaited.forEach((end) => end());
  triedLater.forEach(clearTimeout);
});

/**
 * What a member writes waits here, and on the device, until the server is known to have it. An area says
 * once how its kind of entry is sent.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  void takeUp();

  /** Ends with the first try, and says how it stands then: undefined when the entry has arrived. */
  async function tried(entry: Entry) {
    keep(entry);
    await sendLine(lineOf(entry));
    return entryOf(entry.number)?.state;
  }

  return {
    /** Those of this kind among the entries of the store. */
    among: (all: Entry[]) => all.filter((entry) => entry.kind === name) as Entry<Content>[],

    add(content: Content) {
      const entry: Entry = { number: newNumber(), kind: name, content, state: 'sending' };
      show([...entries(), entry]);
      return tried(entry);
    },

    sendAgain({ number, content }: Entry<Content>) {
      const entry: Entry = { number, kind: name, content, state: 'sending' };
      show(entries().map((other) => (other.number === number ? entry : other)));
      return tried(entry);
    },

    /** The server has it. May be said more than once. */
    sent: forget,
    /** The server won't have it: the member sends it again or discards it. */
    refused: refuse,
    discard: forget,
  };
}
