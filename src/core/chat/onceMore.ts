/** Calls that come while the work is being done wait for one further run, which they share. */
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
