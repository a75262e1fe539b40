import { withLock } from '@/platform/lock';

import { showToast } from '../device/toast';
import type { Entry } from '../records/outbox';
import type { Shape } from '../records/shape';
import { change, Store } from '../store/Store';
import { changedCopy, contents, isKept, keep, ownId, readKept, removeCopy } from './keptEntries';
import { isOnline, onSocket } from './socket';

interface Kind<Content> {
  /** Reads the content of entries that were kept on the device. */
  reads: Shape<Content>;
  /**
   * Sends an entry once. The area itself hears the answer, and then calls `sent` or `refused`. Where
   * sending may take long, such as an upload, this returns a promise that ends with it.
   */
  send(entry: Entry<Content>): void | Promise<void>;
  /** What a member calls an entry, such as "picture"; the name of the kind where this is left out. */
  nameOf?(content: Content): string;
  /** Entries of one line go out one at a time, in order, such as the messages to one person. */
  lineOf?(content: Content): string;
  /** Another tab has sent or discarded an entry. The server's answer may not have reached this one. */
  doneElsewhere?(content: Content): void;
}

const UNKEPT = "This can't be kept on your device. Leave the app open until it has gone out.";

const kinds = new Map<string, Kind<unknown>>();

/** What a member calls an entry, such as "picture". */
export const nameOf = ({ kind, content }: Entry) => kinds.get(kind)?.nameOf?.(content) ?? kind;

/**
 * Lets members write while they are offline. What they write is kept, here and on the device, until the
 * server is known to have it. Each area calls this once, to say how its kind of entry is sent.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  contents.set(name, kind.reads);
  void takeUp();

  /**
   * Waits for the first attempt to send an entry, and gives its state after that: undefined where it has
   * arrived. The member is told if it has to wait.
   */
  async function firstTry(entry: Entry, toldIfWaiting?: string) {
    await Promise.all([keep(entry), sendLine(lineOf(entry))]);
    const now = entryOf(entry.number);
    if (now?.state === 'waiting') showToast(isKept(now) || !now.owner ? toldIfWaiting : UNKEPT);
    return now?.state;
  }

  return {
    /** Picks the entries of this kind out of those in the store. */
    among: (all: Entry[]) => all.filter((entry) => entry.kind === name) as Entry<Content>[],

    add(content: Content, toldIfWaiting?: string) {
      const number = newNumber();
      const entry: Entry = { number, owner: ownId(), kind: name, content, state: 'sending' };
      show([...entries(), entry]);
      return firstTry(entry, toldIfWaiting);
    },

    /** Keeps what a login has ended before it was sent. It goes out when its owner signs in again. */
    keepFor: (owner: string, content: Content) =>
      keep({ number: newNumber(), owner, kind: name, content, state: 'waiting' }),

    sendAgain({ number, owner, content }: Entry<Content>, toldIfWaiting?: string) {
      const entry: Entry = { number, owner, kind: name, content, state: 'sending' };
      show(entries().map((other) => (other.number === number ? entry : other)));
      return firstTry(entry, toldIfWaiting);
    },

    /** The server has the entry. The next ones go out, while this one is shown from here until it is stored. */
    accepted: accept,
    /** Nothing is left to do for the entry. This may be called more than once. */
    sent: forget,
    /** The device can't store an accepted entry. It is shown until the app is closed. */
    sentUnstored: forgetCopy,
    /** The server doesn't accept the entry: the member sends it again or discards it. */
    refused: refuse,
    discard: forget,
  };
}

const entries = () => Store.getState().globalReducer.outbox;
const entryOf = (number: number) => entries().find((entry) => entry.number === number);
const show = (next: Entry[]) => change('OUTBOX_STATE_CHANGE', next);
const changeThose = (isMeant: (entry: Entry) => boolean, news: Partial<Entry>) =>
  show(entries().map((entry) => (isMeant(entry) ? { ...entry, ...news } : entry)));

let lastNumber = 0;

/** Higher than all numbers before it, and random enough to differ from one that another tab takes now. */
function newNumber() {
  const now = Date.now() * 1000 + Math.floor(Math.random() * 1000);
  lastNumber = Math.max(now, lastNumber + 1);
  return lastNumber;
}

function forget(number: number) {
  const entry = entryOf(number);
  if (!entry) return;
  show(entries().filter((other) => other !== entry));
  removeCopy(entry);
  awaited.get(number)?.();
}

function refuse(number: number, reason: string) {
  const entry = entryOf(number);
  if (!entry) return;
  changeThose((other) => other === entry, { state: 'refused', reason });
  void keep({ ...entry, reason });
  awaited.get(number)?.();
}

function accept(number: number, content: unknown) {
  changeThose((entry) => entry.number === number, { state: 'sent', content });
  awaited.get(number)?.();
}

function forgetCopy(number: number) {
  const entry = entryOf(number);
  if (entry) removeCopy(entry);
}

/** Shows the wanted ones of the entries that an earlier run, an earlier login or another tab has left. */
async function takeIn(isWanted = (_entry: Entry) => true) {
  const owner = ownId();
  // An entry may be sent or discarded while the device is being read, and must not come back.
  const known = new Set(entries().map(({ number }) => number));
  const found = (await readKept(known)).filter(
    (entry) => isWanted(entry) && !entryOf(entry.number),
  );
  if (found.length === 0 || owner !== ownId()) return;
  show([...entries(), ...found].sort((a, b) => a.number - b.number));
  // The clock may have been set back since they were written.
  lastNumber = Math.max(lastNumber, entries().at(-1)!.number);
}

/** Gives entries an owner that were written before the app knew who is signed in. They can now be kept. */
function claim(owner: string) {
  const unowned = entries().filter((entry) => !entry.owner);
  changeThose((entry) => unowned.includes(entry), { owner });
  unowned.forEach((entry) => void keep({ ...entry, owner }));
}

/** Shows all that the member has left unsent, and sends it. */
export async function takeUp() {
  const owner = ownId();
  if (!owner) return;
  claim(owner);
  await takeIn();
  if (owner !== ownId()) return;
  for (const line of new Set(entries().map(lineOf))) void sendLine(line);
}

let lastOwner = '';
// Who has signed in is known only a moment later.
Store.subscribe(() => {
  if (ownId() === lastOwner) return;
  lastOwner = ownId();
  void takeUp();
});
onSocket('connect', () => void takeUp());

const lineOf = ({ kind, number, content }: Entry) =>
  `${kind} ${kinds.get(kind)?.lineOf?.(content) ?? number}`;

/** The next turn of each line, until it begins. Whatever is written before that goes out in it. */
const nextTurns = new Map<string, Promise<void>>();

/** Sends what waits in a line, the oldest first. If one gets no answer, those behind it wait as well. */
function sendLine(line: string): Promise<void> {
  const isWaiting = (entry: Entry) => entry.state === 'waiting' && lineOf(entry) === line;
  const isSending = (entry: Entry) => entry.state === 'sending' && lineOf(entry) === line;
  const markAsSending = () => changeThose(isWaiting, { state: 'sending' });

  const work = async () => {
    nextTurns.delete(line);
    // Another tab may have left older ones, which go first.
    await takeIn(isWaiting);
    markAsSending();
    let next = entries().find(isSending);
    while (next && (await deliver(next))) next = entries().find(isSending);
    if (!next) return;
    changeThose(isSending, { state: 'waiting' });
    if (isOnline()) tryLater(line);
  };
  markAsSending();
  const turn = nextTurns.get(line) ?? withLock(`outbox ${line}`, work);
  nextTurns.set(line, turn);
  return turn;
}

/** How long to wait for an answer, in milliseconds. One that comes later still counts. */
const PATIENCE = 15_000;

const triedLater = new Map<string, ReturnType<typeof setTimeout>>();

/**
 * Answers can get lost without a break of the connection, and then no reconnection would start another try.
 */
function tryLater(line: string) {
  clearTimeout(triedLater.get(line));
  const timer = setTimeout(() => {
    triedLater.delete(line);
    void sendLine(line);
  }, PATIENCE);
  triedLater.set(line, timer);
}

/** Tries to send an entry. Says whether the line can go on with the next one. */
async function deliver(entry: Entry): Promise<boolean> {
  const { number } = entry;
  const isSending = () => {
    const now = entryOf(number);
    return now?.state === 'sending' && lineOf(now) === lineOf(entry);
  };
  await lookAgain(entry);
  const found = entryOf(number);
  // Another tab has uploaded its file, and it goes on in the line of its partner.
  if (found && lineOf(found) !== lineOf(entry)) void sendLine(lineOf(found));
  if (!found || !isSending()) return true;
  // Nothing goes out in the name of another member.
  if (!isOnline() || !found.owner || found.owner !== ownId()) return false;
  await tryOnce(found);
  return !isSending();
}

/** For each entry that waits for its answer, what ends the waiting. */
const awaited = new Map<number, () => void>();
onSocket('disconnect', () => {
  awaited.forEach((end) => end());
  triedLater.forEach(clearTimeout);
});

/**
 * Sends an entry, and waits: for the end of an upload, else for the answer, for as long as one may come.
 */
async function tryOnce(entry: Entry) {
  const { number, kind } = entry;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const answered = new Promise<void>((end) => {
    awaited.set(number, end);
    timer = setTimeout(end, PATIENCE);
  });
  const upload = kinds.get(kind)!.send(entry);
  await (upload ? upload.catch(() => undefined) : answered);
  clearTimeout(timer);
  awaited.delete(number);
}

/** Follows what another tab has done with an entry meanwhile. */
async function lookAgain({ number }: Entry) {
  const before = entryOf(number);
  const news = before && (await changedCopy(before));
  const entry = entryOf(number);
  if (!entry || news === undefined) return;
  if (news === null) {
    forget(number);
    kinds.get(entry.kind)?.doneElsewhere?.(entry.content);
  } else {
    const state = news.state === 'waiting' ? entry.state : news.state;
    changeThose((other) => other === entry, { ...news, state });
  }
}
