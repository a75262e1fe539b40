/*
 * Reads the JSON text of messages into typed values by parsing it and passing the result through a
 * shape. Places are also checked for their range.
 */
import { id, list, number, optional, record, type Shape, text } from '@/core/records/shape';
import { parsed } from '@/core/storage';
import type { Point } from '@/platform/location';

/** What messages hold as JSON. Whatever a phone has sent, it is either this or nothing. */

const contact = record({
  firstName: text,
  phoneNumbers: list(record({ number: text })),
});

const document = record({ name: text, type: text, size: number, uri: optional(text) });

const place = record({ coords: record({ latitude: id, longitude: id }) });

const reader =
  <Value>({ read }: Shape<Value>) =>
  (message: string) =>
    read(parsed(message));

export const contactIn = reader(contact);
export const documentIn = reader(document);

/**
 * Missing coordinates become NaN, which fails both comparisons, so they give undefined like a
 * latitude of 86. The limits themselves, 85 and 180, are accepted.
 */
export function pointIn(message: string): Point | undefined {
  const coords = reader(place)(message)?.coords;
  const point = { latitude: Number(coords?.latitude), longitude: Number(coords?.longitude) };
  const isOnEarth = Math.abs(point.latitude) <= 85 && Math.abs(point.longitude) <= 180;
  return isOnEarth ? point : undefined;
}
