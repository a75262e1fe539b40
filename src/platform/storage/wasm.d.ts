/** A program that the browser loads; the import is its address. */
declare module '*.wasm' {
  const address: string;
  export default address;
}

interface NodeRequire {
  /** Gives the address of a program that the browser runs in a worker. */
  unstable_resolveWorker(path: string): string;
}
