const TAG = 'vellora';
const ignore = () => undefined;

/** Keeps the screen on until the returned function is called. */
export function stayAwake(): () => void {
  const awake = import('expo-keep-awake').then(async (lock) => {
    await lock.activateKeepAwakeAsync(TAG);
    return lock;
  });
  awake.catch(ignore);
  return () => void awake.then((lock) => lock.deactivateKeepAwake(TAG)).catch(ignore);
}
