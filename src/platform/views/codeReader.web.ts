import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** Makes the library load its WebAssembly file from this app instead of a public server. */
export async function bringReader() {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides: { locateFile: () => reader } });
}
