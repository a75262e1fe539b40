const LENGTH = 16;

/**
 * Divides a list into groups of rows, of which a browser can skip those out of sight. The returned function
 * takes the keys of all rows and returns the number of each row's group. Rows keep their group when others
 * are added, and the numbers never increase from row to row.
 */
export function rowGrouping() {
  const known = new Map<string, number>();
  const lengths = new Map<number, number>();
  const isFull = (number: number) => (lengths.get(number) ?? 0) >= LENGTH;

  function put(key: string, number: number): number {
    if (!known.has(key)) lengths.set(number, (lengths.get(number) ?? 0) + 1);
    known.set(key, number);
    return number;
  }

  return (keys: string[]): number[] => {
    const first = Math.max(
      0,
      keys.findIndex((key) => known.has(key)),
    );
    const last = keys.findLastIndex((key) => known.has(key));
    const numbers: number[] = [];
    for (let index = first; index < keys.length; index++) {
      const key = keys[index];
      const before = numbers[index - 1] ?? known.get(key) ?? 0;
      // A new row between known ones joins their group, even if it is full. Only after the last known row can
      // a new group begin.
      const beside = isFull(before) && index > last ? before - 1 : before;
      numbers[index] = put(key, Math.min(known.get(key) ?? beside, before));
    }
    for (let index = first - 1; index >= 0; index--) {
      const after = numbers[index + 1];
      numbers[index] = put(keys[index], isFull(after) ? after + 1 : after);
    }
    return numbers;
  };
}
