import { setTimeout as wait } from 'node:timers/promises';

/** For tests and development: a record of all requests, and rules that change how requests are answered. */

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
  /** Waits this long before the request is handled, in milliseconds. */
  delay?: number;
  /** Ignores the request: it is neither handled nor answered. */
  drop?: boolean;
  /** Handles the request, but loses the answer. */
  lose?: boolean;
  /** Handles the request, but keeps the answer back until `release` is called with this name. */
  hold?: string;
  /** Sends this answer instead of handling the request. */
  reply?: unknown;
  /** The same for an answer that isn't JSON. */
  text?: string;
  /** The socket event with which `reply` is sent; by default "errorMsg". */
  event?: string;
}

const KEPT = 5000;
const LONGEST_TEXT = 10_000;

/** Stored as JSON with long texts cut, since uploads in pieces would fill the memory. */
let sent: string[] = [];
let rules: Rule[] = [];
/** Resolves when all rules are deleted. Requests that were delayed or kept back then get no answer. */
let end = Promise.withResolvers<false>();

interface Hold {
  arrived: PromiseWithResolvers<true>;
  released: PromiseWithResolvers<true>;
}
const holds = new Map<string, Hold>();

/** Shortens long texts, such as files in Base64. */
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

/** Resolves when an answer is being kept back under this name. */
export const untilHeld = (name: string) =>
  Promise.race([holdNamed(name).arrived.promise, end.promise]);

/** Sends the answers that are kept back under this name, now and later. */
export const release = (name: string) => holdNamed(name).released.resolve(true);

/**
 * Calls `work` for a path or an event, as the next rule for that name demands. Resolves to undefined if no
 * answer must be sent. `work` gets the rule and has to send its `reply`, if there is one.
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
