import { inTurn } from './turns';

/** What one tab stores can reach the others a little later. In milliseconds. */
const UNTIL_STORED_EVERYWHERE = 100;

/**
 * Runs all work under one name in turn, across all tabs of the app, so that each finds in the storage what
 * those before it have left there. A page without https has no locks; there it holds for each tab alone.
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
