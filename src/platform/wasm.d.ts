/** A program that the browser loads; the import is its address. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
