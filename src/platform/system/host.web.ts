export function bundlerHost(): string {
  return globalThis.location?.hostname ?? 'localhost';
}

/** What the page's server wrote into the page, see server/web.ts. */
export function pageSettings<T>(): Partial<T> {
  return (globalThis as { velloraSettings?: Partial<T> }).velloraSettings ?? {};
}
