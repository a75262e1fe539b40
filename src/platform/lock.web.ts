import { inTurn } from './turns';

/** Another tab may read what was stored here a moment late. */
const UNTIL_STORED_EVERYWHERE = 100;

/**
 * Runs works of one name one after another, those of the app's other tabs included: each finds in the
 * storage what those before it have left there. A page without https has no such locks: there each tab
 * keeps only its own order.
 */
export function withLock<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  if (!navigator.locks) return inTurn(name, work);
  return new Promise((done, failed) => {
    const run = async () => {
      await work().then(done, failed);
      await new Promise((end) => setTimeout(end, UNTIL_STORED_EVERYWHERE));
    };
    navigator.locks.request(`vellora:${name}`, run).catch(failed);
  });
}
