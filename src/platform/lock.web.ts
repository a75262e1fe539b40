import { inTurn } from './turns';

/**
 * Runs works of one name one after another, those of the app's other tabs included. A page without
 * https has no such locks: there each tab keeps only its own order.
 */
export function withLock<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  return navigator.locks ? navigator.locks.request(`vellora:${name}`, work) : inTurn(name, work);
}
