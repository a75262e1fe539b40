import { inTurn } from './turns';

/** What one tab stores can reach the others a little later. In milliseconds. */
const UNTIL_STORED_EVERYWHERE = 100;

/**
 * Runs the work of all tabs with the same name one after the other, so that each finds what the others have
 * stored. Browsers have locks only with https or on localhost. Without them, this only works inside of one
 * tab.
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
