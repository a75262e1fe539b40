import { hideOrigin } from './hideOrigin';
import type { Picked, PickedFile, Wanted } from './pickMedia';

/** In milliseconds. */
const DOUBLE_PRESS = 1000;
let openPickers = 0;
/** When the last picker was opened. */
let openSince = 0;

export const isPickerOpen = () => openPickers > 0;

/**
 * Opens a picker. Ignores the second of two quick presses. Otherwise a second picker would open above the
 * first one, or after it.
 */
export async function openPicker<Result>(open: () => Promise<Result>): Promise<Result | undefined> {
  if (isPickerOpen() && performance.now() - openSince < DOUBLE_PRESS) return undefined;
  openSince = performance.now();
  openPickers += 1;
  return open().finally(() => (openPickers -= 1));
}

/**
 * Waits until the chosen files have been read, and leaves out those that can't be. Unless they are sent as
 * documents, they then no longer tell where they were taken or recorded.
 */
export async function readAll(chosen: Promise<PickedFile>[], { types }: Wanted): Promise<Picked> {
  const readings = await Promise.allSettled(
    chosen.map(async (reading) => {
      const file = await reading;
      return types ? { ...file, uri: await hideOrigin(file.uri) } : file;
    }),
  );
  const files = readings.flatMap((reading) =>
    reading.status === 'fulfilled' ? [reading.value] : [],
  );
  return { files, denied: false, failed: files.length < chosen.length };
}
