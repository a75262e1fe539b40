/** Does a work again, once, for all who ask while it is being done. */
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
