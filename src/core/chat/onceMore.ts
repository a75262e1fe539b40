/** Returns a function that runs `work`. All calls during a run share a single further run after it. */
export function onceMore<Result>(work: () => Promise<Result>) {
  let last: Promise<Result | undefined> = Promise.resolve(undefined);
  let next: Promise<Result | undefined> | undefined;
  return () =>
    (next ??= last =
      last.then(() => {
        next = undefined;
        return work().catch(() => undefined);
      }));
}
