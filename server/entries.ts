/** Reads a list that a form contains as JSON. Anything else counts as an empty list. */
export function entriesIn<Entry = Record<string, unknown>>(text = ''): Entry[] {
  try {
    const read: unknown = JSON.parse(text);
    return Array.isArray(read) ? read.filter((entry) => entry && typeof entry === 'object') : [];
  } catch {
    return [];
  }
}
