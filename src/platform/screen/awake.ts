import { onForeground } from '../system/foreground';
import { inTurn } from '../system/turns';

const TAG = 'vellora';

/** How many calls of `stayAwake` haven't ended yet. */
let users = 0;
let isWatching = false;

/**
 * Android only keeps the present window on, and a browser only until the page is hidden. Neither does it
 * again as long as the library takes the tag for active, so each time the tag is taken away first.
 */
const update = () =>
  inTurn('awake', async () => {
    const lock = await import('expo-keep-awake');
    await lock.deactivateKeepAwake(TAG).catch(() => undefined);
    if (users > 0) await lock.activateKeepAwakeAsync(TAG);
  }).catch(() => undefined);

/** Keeps the screen on until the returned function is called. Several calls can do so at the same time. */
export function stayAwake(): () => void {
  if (!isWatching) onForeground((inFront) => inFront && users > 0 && void update());
  isWatching = true;
  users += 1;
  if (users === 1) void update();
  let ended = false;
  return () => {
    if (ended) return;
    ended = true;
    users -= 1;
    if (users === 0) void update();
  };
}

/** Keeps the screen on while `work` runs. When the screen goes dark, an iPhone ends all transfers. */
export function awakeDuring<Result>(work: () => Promise<Result>): Promise<Result> {
  const sleep = stayAwake();
  return work().finally(sleep);
}
