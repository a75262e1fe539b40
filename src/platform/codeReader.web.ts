import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** The camera's own way would fetch the reader's larger half from a public address; this one is ours. */
export async function bringReader() {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides: { locateFile: () => reader } });
}
