/**
 * The process of a phone: the core of the app without screens, with a folder in place of the phone's storage. It
 * does what its parent process asks for, and can be killed at any moment.
 */
import { appendFileSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { join } from 'node:path';

const { setTimeout: later } = globalThis;
/**
 * All timers run ten times as fast, so that tests don't wait half a minute until something is sent again.
 */
globalThis.setTimeout = ((work: () => void, time = 0, ...given: []) =>
  later(work, time / 10, ...given)) as typeof later;

/** Finds imports such as `@/core/…`, and those without an ending, as the bundler does. */
registerHooks({
  resolve(name, context, next) {
    if (name.startsWith('@/platform/')) {
      return next(new URL('platform.mts', import.meta.url).href, context);
    }
    const own = name.startsWith('@/')
      ? new URL(`../../src/${name.slice(2)}`, import.meta.url).href
      : name;
    for (const ending of ['', '.ts', '.js']) {
      try {
        return next(own + ending, context);
      } catch {
        // The next ending may fit.
      }
    }
    return next(name, context);
  },
});

const { beginLogin, endLogin, resumeLogin } = await import('@/core/connection/session');
const { openSocket } = await import('@/core/connection/socket');
const { ManageData } = await import('@/core/connection/ManageData');
const { storeChatList } = await import('@/core/chat/sync');
const { deleteMessages } = await import('@/core/chat/deleting');
const { sendmessage } = await import('@/core/chat/writing');
const { readCode, readPage } = await import('@/core/chat/reading');
const { readUpTo } = await import('@/core/chat/receipts');

const { MEMBER, TOKEN, PARTNER, PHONE } = process.env as Record<string, string>;
const partner = { user_id: Number(PARTNER), full_name: 'Partner', profile_image: '' };

if (await resumeLogin()) await openSocket();
else await beginLogin(TOKEN);
ManageData.LoginUserID = Number(MEMBER);
await storeChatList();

/** Finds the partner's newest message. */
async function lastHeard() {
  const code = await readCode(partner);
  for (let page = code ? await readPage(code) : []; page.length > 0;) {
    const found = page.find(({ sent_by }) => sent_by === PARTNER);
    if (found) return found;
    page = await readPage(code!, page.at(-1));
  }
  return undefined;
}

/** The member reads the conversation. The newest message is noted in a file before the partner is told. */
async function look() {
  const last = await lastHeard();
  if (!last) return;
  appendFileSync(join(PHONE, 'seen.log'), `${last.message_id}\n`);
  readUpTo(partner.user_id, last);
}

interface Wish {
  write?: string;
  remove?: string;
  /** Ends the login, and then the process. */
  leave?: boolean;
}

process.on('message', ({ write, remove, leave }: Wish) => {
  if (leave) void endLogin().then(() => process.exit());
  else if (write !== undefined) sendmessage(partner, write);
  else if (remove !== undefined) void deleteMessages([remove], partner.user_id);
  else void look();
});
process.send!('ready');
