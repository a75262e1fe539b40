const saves: (() => Promise<unknown>)[] = [];

/** Calls `save` each time before the app is loaded again. */
export const beforeReload = (save: () => Promise<unknown>) => void saves.push(save);

/** Loads the app again, as at its start. Everything that is only in memory is lost. */
export async function reloadApp() {
  await Promise.allSettled(saves.map((save) => save()));
  const { reloadAppAsync } = await import('expo');
  await reloadAppAsync().catch(() => undefined);
}
