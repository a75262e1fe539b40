const LENGTH = 16;

/**
 * Divides a list into stretches of rows, which a browser can skip as a whole while they are out of sight.
 * Gives the number of each row's stretch, which never rises from row to row. A row stays in its stretch when
 * others are added at either end or between.
 */
export function stretching() {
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
      // Between known rows there is always room: a stretch of its own would stand beyond them.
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
