import { withLock } from '@/platform/lock';

import { showToast } from '../device/toast';
import type { Entry } from '../records/outbox';
import type { Shape } from '../records/shape';
import { change, Store } from '../store/Store';
import { changedCopy, contents, isKept, keep, own, readKept, removeCopy } from './keptEntries';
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

const UNKEPT = "This can't be kept on your device. Leave the app open until it has gone out.";

const kinds = new Map<string, Kind<unknown>>();

/** What a member calls an entry, such as "picture". */
export const nameOf = ({ kind, content }: Entry) => kinds.get(kind)?.nameOf?.(content) ?? kind;

/**
 * What a member writes waits here, and on the device, until the server is known to have it. An area says
 * once how its kind of entry is sent.
 */
export function outboxOf<Content>(name: string, kind: Kind<Content>) {
  kinds.set(name, kind as Kind<unknown>);
  contents.set(name, kind.reads);
  void takeUp();

  /**
   * Ends with the first try, and says how it stands then: undefined when the entry has arrived. Where it has to
   * wait, the member is told so.
   */
  async function tried(entry: Entry, toldIfWaiting?: string) {
    await Promise.all([keep(entry), sendLine(lineOf(entry))]);
    const now = entryOf(entry.number);
    if (now?.state === 'waiting') showToast(isKept(now) || !now.owner ? toldIfWaiting : UNKEPT);
    return now?.state;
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

const entries = () => Store.getState().globalReducer.outbox;
const entryOf = (number: number) => entries().find((entry) => entry.number === number);
const show = (next: Entry[]) => Store.dispatch(change('OUTBOX_STATE_CHANGE', next));
const showAs = (news: Partial<Entry>, isMeant: (entry: Entry) => boolean) =>
  show(entries().map((entry) => (isMeant(entry) ? { ...entry, ...news } : entry)));

let lastNumber = 0;

/** Higher than every one before it, and not the one that another tab takes at the same moment. */
function newNumber() {
  const now = Date.now() * 1000 + Math.floor(Math.random() * 1000);
  return (lastNumber = Math.max(now, lastNumber + 1));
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
  showAs({ state: 'refused', reason }, (other) => other === entry);
  void keep({ ...entry, reason });
  awaited.get(number)?.();
}

/**
 * Shows what the member has left in an earlier run, an earlier login or another tab, or what of it is
 * wanted.
 */
async function takeIn(isWanted = (_entry: Entry) => true) {
  const owner = own();
  // What is done with while the device is being read doesn't come back.
  const known = new Set(entries().map(({ number }) => number));
  const found = (await readKept(known)).filter(
    (entry) => isWanted(entry) && !entryOf(entry.number),
  );
  if (found.length === 0 || owner !== own()) return;
  show([...entries(), ...found].sort((a, b) => a.number - b.number));
  // The clock may have been set back since.
  lastNumber = Math.max(lastNumber, entries().at(-1)!.number);
}

/** What was written before the app knew by whom gets its owner, and a place on the device. */
function claim(owner: string) {
  const unowned = entries().filter((entry) => !entry.owner);
  showAs({ owner }, (entry) => unowned.includes(entry));
  unowned.forEach((entry) => void keep({ ...entry, owner }));
}

/** Takes up all that the member has left, and sends what waits. */
export async function takeUp() {
  const owner = own();
  if (!owner) return;
  claim(owner);
  await takeIn();
  if (owner === own()) new Set(entries().map(lineOf)).forEach((line) => void sendLine(line));
}

let lastOwner = '';
/** Who has signed in is known only after a moment. */
Store.subscribe(() => {
  if (own() === lastOwner) return;
  lastOwner = own();
  void takeUp();
});
onSocket('connect', () => void takeUp());

const lineOf = ({ kind, number, content }: Entry) =>
  `${kind} ${kinds.get(kind)?.lineOf?.(content) ?? number}`;

/** The turns that haven't begun. What is written until then goes out in them. */
const nextTurns = new Map<string, Promise<void>>();

/** Sends what waits in a line, oldest first. After one without an answer all others wait with it. */
function sendLine(line: string): Promise<void> {
  const inState = (state: Entry['state']) => (entry: Entry) =>
    entry.state === state && lineOf(entry) === line;
  const next = () => entries().find(inState('sending'));
  const begin = () => showAs({ state: 'sending' }, inState('waiting'));

  const work = async () => {
    nextTurns.delete(line);
    // What was written before in another tab goes before.
    await takeIn((entry) => entry.state === 'waiting' && lineOf(entry) === line);
    begin();
    for (let entry = next(); entry && (await deliver(entry)); entry = next());
    if (!next()) return;
    showAs({ state: 'waiting' }, inState('sending'));
    if (isOnline()) tryLater(line);
  };
  begin();
  const turn = nextTurns.get(line) ?? withLock(`outbox ${line}`, work);
  nextTurns.set(line, turn);
  return turn;
}

/** An answer that comes later still counts. */
const PATIENCE = 15_000;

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

/** Whether the entry is done with: it was sent, refused, taken back, or now goes on in another line. */
async function deliver(entry: Entry): Promise<boolean> {
  const { number } = entry;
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
  if (!isOnline() || !found.owner || found.owner !== own()) return false;
  await tryOnce(found);
  return !isSending();
}

/** Ends the waiting for an answer. */
const awaited = new Map<number, () => void>();
onSocket('disconnect', () => {
  awaited.forEach((end) => end());
  triedLater.forEach(clearTimeout);
});

/** Sends an entry, and ends with its answer, the connection or the patience. */
async function tryOnce(entry: Entry) {
  const { number, kind } = entry;
  await new Promise<void>((end) => {
    const timer = setTimeout(end, PATIENCE);
    awaited.set(number, () => {
      clearTimeout(timer);
      end();
    });
    const upload = kinds.get(kind)!.send(entry);
    if (!upload) return;
    clearTimeout(timer);
    awaited.delete(number);
    void upload.then(end, end);
  });
  awaited.delete(number);
}

/** What another tab has done with an entry meanwhile is done here too. */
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
    showAs({ ...news, state }, (other) => other === entry);
  }
}
