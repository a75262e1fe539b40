/** The rows of a list that a form has as JSON; none where it is something else. */
export function entriesIn<Entry = Record<string, unknown>>(text = ''): Entry[] {
  try {
    const read: unknown = JSON.parse(text);
    return Array.isArray(read) ? read.filter((entry) => entry && typeof entry === 'object') : [];
  } catch {
    return [];
  }
}
