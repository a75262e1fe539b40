/** In milliseconds. By then the connection may be back. */
const AGAIN_AFTER = 2000;

/**
 * Loads a part of the app that a browser fetches only when it is needed, and tries again until that
 * succeeds. Meanwhile the rest of the page works.
 */
export async function untilLoaded<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER));
    return untilLoaded(load);
  }
}
