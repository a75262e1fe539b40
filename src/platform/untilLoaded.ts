/** In ms. By then the connection may be back. */
const AGAIN_AFTER = 2000;

/**
 * Loads a part of the app that a browser fetches only when it is drawn. Without a connection the part comes
 * late, and the page around it stands.
 */
export async function untilLoaded<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER));
    return untilLoaded(load);
  }
}
