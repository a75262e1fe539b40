import sharp from 'sharp';

/** What the photos and films below tell about their place and their device. */
export const TOLD = /Acme|London|\+51\.5007/;

const EXIF = {
  IFD0: { Make: 'Acme', DateTime: '2026:05:04 10:11:12' },
  IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '51/1 30/1 0/1', GPSMapDatum: 'London' },
};
export const XMP = '<x:xmpmeta xmlns:x="adobe:ns:meta/"><City>London</City></x:xmpmeta>';

/** A photo that was taken with a phone held upright. */
export const photo = (type: 'jpeg' | 'png' | 'webp' | 'avif', xmp = XMP) =>
  sharp({ create: { width: 60, height: 40, channels: 3, background: 'red' } })
    .withMetadata({ orientation: 6 })
    .withExifMerge(EXIF)
    .withXmp(xmp)
    .toFormat(type)
    .toBuffer();

/** A part of a film. */
export function box(type: string, ...contents: (string | Uint8Array)[]): Buffer {
  const content = contents.map((part) =>
    typeof part === 'string' ? Buffer.from(part, 'latin1') : part,
  );
  const whole = Buffer.concat([Buffer.alloc(4), Buffer.from(type, 'latin1'), ...content]);
  whole.writeUInt32BE(whole.length);
  return whole;
}

/** Numbers of four bytes each. */
export const numbers = (...list: number[]) => Buffer.from(Uint32Array.from(list).buffer).swap32();

/** A track of a film, with two pieces of data. They have 6 and 5 bytes, and are at the given places. */
export function track(type: string, places: Uint8Array): Buffer {
  const tables = [
    box('stsd', numbers(0, 1, 16), type),
    box('stsc', numbers(0, 2, 1, 2, 1, 2, 1, 1)),
    box('stsz', numbers(0, 0, 3, 2, 4, 5)),
    places,
  ];
  return box('trak', box('mdia', box('minf', box('stbl', ...tables))));
}

/** Adds the place to a film whose index comes first, and moves the index to the end, as phones do. */
export function film(sample: Buffer): Buffer {
  const start = sample.indexOf('moov') - 4;
  const content = sample.subarray(start + 8, start + sample.readUInt32BE(start));
  const place = box('udta', box('\xa9xyz', '\0\x12\x15\xc7+51.5007-000.1246/'));
  const rest = Buffer.from(sample);
  rest.write('free', start + 4);
  return Buffer.concat([rest, box('moov', content, place)]);
}
