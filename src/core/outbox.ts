import { withLock } from '@/platform/lock';

import { ManageData } from './ManageData';
import { anything, optional, record, type Shape, text } from './records/shape';
import { isOnline, onSocket } from './socket';
import { parsed, storage } from './storage';
import { change, Store } from './store/Store';

/** Something that the member wrote and that isn't known to have arrived. */
export interface Entry<Content = unknown> {
  /** Belongs to it alone, in every tab and at every try, and grows with time. */
  number: number;
  /** What it is, such as a comment. */
  kind: string;
  content: Content;
  /** A refused one waits for the member; a waiting one goes out by itself with the next connection. */
  state: 'waiting' | 'sending' | 'refused';
  /** What was said against it. */
  reason?: string;
  /** False where the device had no room for it. */
  isKept?: boolean;
}

interface Kind<Content> {
  /** Reads what the device has kept. */
  reads: Shape<Content>;
  /** Sends an entry once. The area hears the answers, and says `sent` or `refused`. */
  send(entry: Entry<Content>): void;
  /** Entries of one line go one at a time, in order, such as the messages to one person. */
  lineOf?(content: Content): string;
}

/** An answer that comes later still counts. */
const PATIENCE = 15_000;
const PREFIX = 'outbox ';
const keyOf = (number: number) => `${PREFIX}${number}`;

const kinds = new Map<string, Kind<unknown>>();
/** Ends the waiting for an answer. */
const awaited = new Map<number, () => void>();
let lastNumber = 0;

const entries = () => Store.getState().globalReducer.outbox;
const entryOf = (number: number) => entries().find((entry) => entry.number === number);
const show = (next: Entry[]) => Store.dispatch(change('OUTBOX_STATE_CHANGE', next));
const showAs = (number: number, news: Partial<Entry>) =>
  show(entries().map((entry) => (entry.number === number ? { ...entry, ...news } : entry)));

/** An entry as the device keeps it. */
const copy = record({ kind: text, content: anything, reason: optional(text) });

const keep = ({ number, kind, content, reason }: Entry) =>
  storage.write(keyOf(number), JSON.stringify({ kind, content, reason }));

/** Higher than every one before it, and not the one that another tab takes at the same moment. */
function newNumber() {
  const now = Date.now() * 1000 + Math.floor(Math.random() * 1000);
  return (lastNumber = Math.max(now, lastNumber + 1));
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
  showAs(number, { state: 'refused', reason });
  keep({ ...entry, reason }).catch(() => undefined);
  awaited.get(number)?.();
}

const lineOf = ({ kind, number, content }: Entry) =>
  `${kind} ${kinds.get(kind)?.lineOf?.(content) ?? number}`;

/** Sends what waits in a line, oldest first, until one gets no answer. */
const sendLine = (line: string) =>
  withLock(`outbox ${line}`, async () => {
    const first = () =>
      entries().find((entry) => entry.state === 'waiting' && lineOf(entry) === line);
    for (let next = first(); next && (await deliver(next)); next = first());
  });

/** What another tab has done with an entry meanwhile is done here too. */
async function lookAgain({ number, isKept }: Entry) {
  if (!isKept) return;
  const kept = await storage.read(keyOf(number)).catch(() => undefined);
  const reason = copy.read(parsed(kept))?.reason;
  if (kept === null) forget(number);
  else if (reason !== undefined) showAs(number, { state: 'refused', reason });
}

/** Whether the entry is done with: it was sent, refused, or taken back. */
async function deliver(next: Entry): Promise<boolean> {
  const { number, kind } = next;
  await lookAgain(next);
  const entry = entryOf(number);
  if (entry?.state !== 'waiting') return true;
  if (!isOnline()) return false;

  showAs(number, { state: 'sending' });
  await new Promise<void>((end) => {
    const timer = setTimeout(end, PATIENCE);
    awaited.set(number, () => {
      clearTimeout(timer);
      end();
    });
    kinds.get(kind)!.send(entry);
  });
  awaited.delete(number);
  const isUnanswered = entryOf(number)?.state === 'sending';
  if (isUnanswered) showAs(number, { state: 'waiting' });
  return !isUnanswered;
}

/** Takes up what an earlier run or another tab has left, and sends all that waits. */
async function takeUp() {
  const login = ManageData.LoginUserAccessToken;
  const keys = await storage.keys(PREFIX).catch(() => []);
  const texts = await Promise.all(keys.map(storage.find));
  if (login !== ManageData.LoginUserAccessToken) return;

  const found = keys.flatMap((key, index): Entry[] => {
    const number = Number(key.slice(PREFIX.length));
    const { kind = '', content, reason } = copy.read(parsed(texts[index])) ?? {};
    const read = kinds.get(kind)?.reads.read(content);
    if (read === undefined || entryOf(number)) return [];
    const state = reason === undefined ? 'waiting' : 'refused';
    return [{ number, kind, content: read, reason, state, isKept: true }];
  });
  if (found.length) show([...entries(), ...found].sort((a, b) => a.number - b.number));
  new Set(entries().map(lineOf)).forEach((line) => void sendLine(line));
}

onSocket('connect', () => void takeUp());
onSocket('disconnect', () => awaited.forEach((end) => end()));

/**
 * What a member writes waits here, on the device too, until the server is known to have it. An area
 * says once how its kind of entry is sent.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  void takeUp();

  /** Ends with the first try: undefined when the entry has arrived. */
  async function tried(entry: Entry) {
    await sendLine(lineOf(entry));
    return entryOf(entry.number)?.state;
  }

  return {
    /** Those of this kind among the entries of the store. */
    among: (all: Entry[]) => all.filter((entry) => entry.kind === name) as Entry<Content>[],

    async add(content: Content) {
      const entry: Entry = { number: newNumber(), kind: name, content, state: 'waiting' };
      show([...entries(), entry]);
      await keep(entry).then(
        () => showAs(entry.number, { isKept: true }),
        () => undefined,
      );
      return tried(entry);
    },

    async sendAgain(entry: Entry<Content>) {
      const next: Entry = { ...entry, state: 'waiting', reason: undefined };
      showAs(entry.number, next);
      await keep(next).catch(() => undefined);
      return tried(next);
    },

    /** The server has it. May be said more than once. */
    sent: forget,
    /** The server won't have it: the member sends it again or discards it. */
    refused: refuse,
    discard: forget,
  };
}
