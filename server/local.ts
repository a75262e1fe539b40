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
  /** A path of the API or the name of a socket event. */
  path: string;
  times: number;
  /** Milliseconds. */
  delay?: number;
  /** No answer at all. */
  drop?: boolean;
  reply?: unknown;
}

const KEPT = 5000;
let sent: Sent[] = [];
let rules: Rule[] = [];

export function record(entry: Sent) {
  sent.push(entry);
  if (sent.length > KEPT) sent.shift();
}

export const sentSoFar = () => sent;
export const forgetSent = () => void (sent = []);
export const forgetRules = () => void (rules = []);
export const addRule = (rule: Partial<Rule> & { path: string }) =>
  void rules.push({ times: 1, ...rule });

/** The rule for this request, if there is one; each use counts. */
export function ruleFor(path: string): Rule | undefined {
  const rule = rules.find((candidate) => candidate.path === path && candidate.times > 0);
  if (rule) rule.times -= 1;
  return rule;
}

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
