/** How long to wait before the next try, in milliseconds. */
const AGAIN_AFTER = 2000;

/**
 * Loads a part of the app that is fetched only when it is needed. If that fails, for example without a
 * connection, it tries again until it works.
 */
export async function untilLoaded<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER));
    return untilLoaded(load);
  }
}
