import { setTimeout as wait } from 'node:timers/promises';

/** The tools of development and tests: what was sent, and rules for how it is answered. */

export interface Sent {
  path?: string;
  headers?: Record<string, string>;
  fields?: Record<string, string | string[]>;
  files?: { field: string; name: string; type: string; size: number }[];
  event?: string;
  data?: unknown;
}

export interface Rule {
  /** A path, or the name of a socket event; "connect" is the opening of a socket. */
  path: string;
  times: number;
  /** Milliseconds before the work begins. */
  delay?: number;
  /** No work and no answer. */
  drop?: boolean;
  /** The work is done and its answer lost. */
  lose?: boolean;
  /** The work is done and its answer kept back until this name is released. */
  hold?: string;
  /** Answers in place of the work. */
  reply?: unknown;
  /** The same for an answer that is no JSON. */
  text?: string;
  /** The event that brings `reply` over the socket: "errorMsg" unless told otherwise. */
  event?: string;
}

const KEPT = 5000;
const LONGEST_TEXT = 10_000;

/** As JSON: the files in pieces that pass through here would fill the memory. */
let sent: string[] = [];
let rules: Rule[] = [];
/** Resolves when the rules are taken away: what waited for one then gets no answer. */
let end = Promise.withResolvers<false>();

interface Hold {
  arrived: PromiseWithResolvers<true>;
  released: PromiseWithResolvers<true>;
}
const holds = new Map<string, Hold>();

/** Cuts long texts, such as pictures in a message. */
const cut = (_key: string, value: unknown) =>
  typeof value === 'string' && value.length > LONGEST_TEXT
    ? `${value.slice(0, LONGEST_TEXT)}… (${value.length} characters)`
    : value;

export function record(entry: Sent) {
  sent.push(JSON.stringify(entry, cut));
  if (sent.length > KEPT) sent.shift();
}

export const sentSoFar = () => `[${sent.join()}]`;
export const forgetSent = () => void (sent = []);

export const addRule = (rule: Partial<Rule> & { path: string }) =>
  void rules.push({ times: 1, ...rule });

export function forgetRules() {
  rules = [];
  holds.clear();
  end.resolve(false);
  end = Promise.withResolvers();
}

function holdNamed(name: string): Hold {
  const hold = holds.get(name) ?? {
    arrived: Promise.withResolvers(),
    released: Promise.withResolvers(),
  };
  holds.set(name, hold);
  return hold;
}

/** Waits until an answer is kept back under this name. */
export const untilHeld = (name: string) =>
  Promise.race([holdNamed(name).arrived.promise, end.promise]);

/** Lets go what is kept back under this name, and what would be later. */
export const release = (name: string) => holdNamed(name).released.resolve(true);

/**
 * Does the work that a path or an event asks for as its next rule says. Nothing returned means that
 * there shall be no answer. The work finds in the rule what it shall answer with, if anything.
 */
export async function underRules<Answer>(
  name: string,
  work: (rule?: Rule) => Answer | Promise<Answer>,
): Promise<Answer | undefined> {
  const rule = rules.find((candidate) => candidate.path === name && candidate.times > 0);
  if (!rule) return work();
  rule.times -= 1;
  const over = end.promise;

  const inTime = rule.delay ? wait(rule.delay, true, { ref: false }) : true;
  if (!(await Promise.race([inTime, over])) || rule.drop) return undefined;
  const answer = await work(rule);
  if (rule.hold) {
    const hold = holdNamed(rule.hold);
    hold.arrived.resolve(true);
    if (!(await Promise.race([hold.released.promise, over]))) return undefined;
  }
  return rule.lose ? undefined : answer;
}
