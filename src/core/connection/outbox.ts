import { withLock } from '@/platform/system/lock';

import { showToast } from '../device/toast';
import type { Entry } from '../records/outbox';
import type { Shape } from '../records/shape';
import { change, Store } from '../store/Store';
import { changedCopy, contents, isKept, keep, ownId, readKept, removeCopy } from './keptEntries';
import { isOnline, onSocket } from './socket';

interface Kind<Content> {
  /** Reads the content of a stored entry. */
  reads: Shape<Content>;
  /**
   * Sends an entry once. The area receives the answer itself, and then calls `sent` or `refused`. If sending
   * can take long, as for an upload, this returns a promise that resolves at the end.
   */
  send(entry: Entry<Content>): void | Promise<void>;
  /** The word for an entry in texts for the member, such as "picture". By default, the name of the kind. */
  nameOf?(content: Content): string;
  /** Entries in the same queue are sent one at a time, in order, such as the messages to one person. */
  queueOf?(content: Content): string;
  /** Called if another tab has sent or deleted an entry. This tab may not have got the server's answer. */
  doneElsewhere?(content: Content): void;
}

const UNKEPT = "This can't be kept on your device. Leave the app open until it has gone out.";

const kinds = new Map<string, Kind<unknown>>();

/** The word for an entry in texts for the member, such as "picture". */
export const nameOf = ({ kind, content }: Entry) => kinds.get(kind)?.nameOf?.(content) ?? kind;

/**
 * Lets members write without a connection. What they write is kept in the store and on the device until the
 * server has confirmed it. Each area calls this once for its kind of entry.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  contents.set(name, kind.reads);
  void takeUp();

  /**
   * Tries to send an entry. Resolves to its state afterwards, or to undefined if it has arrived. If the entry
   * has to wait, a toast can say so.
   */
  async function firstTry(entry: Entry, toldIfWaiting?: string) {
    await Promise.all([keep(entry), sendQueue(queueOf(entry))]);
    const now = entryOf(entry.number);
    if (now?.state === 'waiting') showToast(isKept(now) || !now.owner ? toldIfWaiting : UNKEPT);
    return now?.state;
  }

  return {
    /** The entries of this kind among those in the store. */
    among: (all: Entry[]) => all.filter((entry) => entry.kind === name) as Entry<Content>[],

    add(content: Content, toldIfWaiting?: string) {
      const number = newNumber();
      const entry: Entry = { number, owner: ownId(), kind: name, content, state: 'sending' };
      show([...entries(), entry]);
      return firstTry(entry, toldIfWaiting);
    },

    /** Stores an entry whose login has ended before it was sent. It is sent when its owner signs in again. */
    keepFor: (owner: string, content: Content) =>
      keep({ number: newNumber(), owner, kind: name, content, state: 'waiting' }),

    sendAgain({ number, owner, content }: Entry<Content>, toldIfWaiting?: string) {
      const entry: Entry = { number, owner, kind: name, content, state: 'sending' };
      show(entries().map((other) => (other.number === number ? entry : other)));
      return firstTry(entry, toldIfWaiting);
    },

    /** Removes an entry that the server has accepted. This may be called more than once. */
    sent: forget,
    /**
     * Like `sent`, for an entry that the device has to store. The next ones are sent meanwhile. The entry stays
     * in the store until `stored` resolves or, if the device has no space for it, until the app is closed.
     */
    accepted: accept,
    /** Call this if the server refuses the entry. The member can then send it again or delete it. */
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

/** A number that is higher than all earlier ones. Random digits make it differ from those of other tabs. */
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

/** The accepted entries that are being stored. */
const storing = new Set<Promise<void>>();

async function accept(number: number, content: unknown, stored: Promise<unknown>) {
  changeThose((entry) => entry.number === number, { state: 'sent', content });
  const finished = stored.then(
    () => forget(number),
    () => {
      const entry = entryOf(number);
      if (entry) removeCopy(entry);
    },
  );
  storing.add(finished);
  awaited.get(number)?.();
  await finished;
  storing.delete(finished);
}

/** Loads stored entries into the store: from the last start, from an earlier login or from another tab. */
async function takeIn(isWanted = (_entry: Entry) => true) {
  const owner = ownId();
  // An entry that is sent or deleted while the storage is being read must not come back.
  const known = new Set(entries().map(({ number }) => number));
  const found = (await readKept(known)).filter(
    (entry) => isWanted(entry) && !entryOf(entry.number),
  );
  if (found.length === 0 || owner !== ownId()) return;
  show([...entries(), ...found].sort((a, b) => a.number - b.number));
  // The clock may have been set back since the entries were written.
  lastNumber = Math.max(lastNumber, entries().at(-1)!.number);
}

/** Sets the owner of entries that were written before the app knew who is signed in, and stores them. */
function claim(owner: string) {
  const unowned = entries().filter((entry) => !entry.owner);
  changeThose((entry) => unowned.includes(entry), { owner });
  unowned.forEach((entry) => void keep({ ...entry, owner }));
}

/** Loads all unsent entries of the member, and sends them. */
export async function takeUp() {
  const owner = ownId();
  if (!owner) return;
  claim(owner);
  await takeIn();
  if (owner !== ownId()) return;
  for (const queue of new Set(entries().map(queueOf))) void sendQueue(queue);
}

let lastOwner = '';
// The id of the member is known only a moment after the login.
Store.subscribe(() => {
  if (ownId() === lastOwner) return;
  lastOwner = ownId();
  void takeUp();
});
onSocket('connect', () => void takeUp());

const queueOf = ({ kind, number, content }: Entry) =>
  `${kind} ${kinds.get(kind)?.queueOf?.(content) ?? number}`;

/** The next run of each queue, until it begins. It also sends entries that are written before that. */
const nextTurns = new Map<string, Promise<void>>();

/** For each queue that waits until its entries are stored, the function that makes it send new ones. */
const resting = new Map<string, () => void>();

/** Sends the waiting entries of a queue, the oldest first. If one gets no answer, all after it wait too. */
function sendQueue(queue: string): Promise<void> {
  const isWaiting = (entry: Entry) => entry.state === 'waiting' && queueOf(entry) === queue;
  const isSending = (entry: Entry) => entry.state === 'sending' && queueOf(entry) === queue;
  const markAsSending = () => changeThose(isWaiting, { state: 'sending' });

  const sendAll = async () => {
    let next = entries().find(isSending);
    while (next && (await deliver(next))) next = entries().find(isSending);
    if (!next) return;
    changeThose(isSending, { state: 'waiting' });
    if (isOnline()) tryLater(queue);
  };
  const work = async () => {
    nextTurns.delete(queue);
    // Another tab may have left older entries, which are sent first.
    await takeIn(isWaiting);
    markAsSending();
    await sendAll();
    // Another tab could send accepted entries again while they are still being stored. So the turn goes on until
    // they are, and sends what is written meanwhile.
    while (storing.size > 0) {
      const isMore = new Promise<void>((goOn) => resting.set(queue, goOn));
      await Promise.race([Promise.all(storing), isMore]);
      await sendAll();
    }
  };
  markAsSending();
  resting.get(queue)?.();
  const turn = nextTurns.get(queue) ?? withLock(`outbox ${queue}`, work);
  nextTurns.set(queue, turn);
  return turn;
}

/** How long to wait for an answer, in milliseconds. A later answer still counts. */
const PATIENCE = 15_000;

const triedLater = new Map<string, ReturnType<typeof setTimeout>>();

/** Tries again after some time. Without this, nothing would happen if only the answer got lost. */
function tryLater(queue: string) {
  clearTimeout(triedLater.get(queue));
  const timer = setTimeout(() => {
    triedLater.delete(queue);
    void sendQueue(queue);
  }, PATIENCE);
  triedLater.set(queue, timer);
}

/** Tries to send an entry. Resolves to true if the queue can continue with the next one. */
async function deliver(entry: Entry): Promise<boolean> {
  const { number } = entry;
  const isSending = () => {
    const now = entryOf(number);
    return now?.state === 'sending' && queueOf(now) === queueOf(entry);
  };
  await lookAgain(entry);
  const found = entryOf(number);
  // Another tab has uploaded the file of this message, which is now in the queue of its partner.
  if (found && queueOf(found) !== queueOf(entry)) void sendQueue(queueOf(found));
  if (!found || !isSending()) return true;
  // An entry must not be sent in the name of another member.
  if (!isOnline() || !found.owner || found.owner !== ownId()) return false;
  await tryOnce(found);
  return !isSending();
}

/** For each entry that waits for an answer, the function that ends the waiting. */
const awaited = new Map<number, () => void>();
onSocket('disconnect', () => {
  awaited.forEach((end) => end());
  triedLater.forEach(clearTimeout);
});

/** Sends an entry, and waits for the end of its upload or, without an upload, some time for the answer. */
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

/** Takes over what another tab has done with an entry meanwhile. */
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
