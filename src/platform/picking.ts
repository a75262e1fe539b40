import type { Picked, PickedFile } from './pickMedia';

/** In milliseconds. */
const DOUBLE_PRESS = 1000;
/** When the open picker was opened; long ago while there is none. */
let openSince = -Infinity;

/**
 * Opens a picker. Does nothing for the second of two quick presses, which would open another one above the
 * first, or as soon as that is closed.
 */
export async function openPicker<Result>(open: () => Promise<Result>): Promise<Result | undefined> {
  if (Date.now() - openSince < DOUBLE_PRESS) return undefined;
  openSince = Date.now();
  return open().finally(() => (openSince = -Infinity));
}

/** Waits until the chosen files have been read, and leaves out those that can't be. */
export async function readAll(chosen: Promise<PickedFile>[]): Promise<Picked> {
  const readings = await Promise.allSettled(chosen);
  const files = readings.flatMap((reading) =>
    reading.status === 'fulfilled' ? [reading.value] : [],
  );
  return { files, denied: false, failed: files.length < chosen.length };
}
