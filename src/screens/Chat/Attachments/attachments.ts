/*
 * Turns the stored form of chat messages into what the chat shows: records parsed from JSON, file
 * addresses, and short names and sizes.
 */
import { beautifyAddress, normaliseValue } from '@/components/text/CommonHelpers';
import { ownPictures } from '@/core/chat/uploads';
import { ApiList } from '@/core/connection/ApiList';
import { parsed } from '@/core/device/storage';
import { id, list, number, optional, record, type Shape, text } from '@/core/records/shape';
import type { Point } from '@/platform/system/location';

import type { ShownMessage } from '../messages';

/** The contents of messages that aren't texts. They are sent as JSON. */
const contact = record({
  firstName: text,
  name: text,
  phoneNumbers: list(record({ number: text })),
});

const document = record({ name: text, type: text, size: number, uri: optional(text) });

const place = record({ coords: record({ latitude: id, longitude: id }) });

/**
 * Builds a function that parses a message's JSON and then reads it with the given shape, so each
 * kind of message needs only its shape.
 */
const reader =
  <Value>({ read }: Shape<Value>) =>
  (message: string) =>
    read(parsed(message));

export const contactIn = reader(contact);
export const documentIn = reader(document);

export function pointIn(message: string): Point | undefined {
  const coords = reader(place)(message)?.coords;
  // Missing coordinates become NaN, which fails both comparisons below and so gives undefined. A
  // latitude of 86 is left out too.
  const point = { latitude: Number(coords?.latitude), longitude: Number(coords?.longitude) };
  const isOnEarth = Math.abs(point.latitude) <= 85 && Math.abs(point.longitude) <= 180;
  return isOnEarth ? point : undefined;
}

/** The address of a message's file: on this device until it is uploaded, then on the server. */
export function addressIn({ message, unsent }: ShownMessage, path: string | undefined = message) {
  // A waiting upload wins over whatever path was passed.
  if (unsent?.content.upload) return unsent.content.upload.file.uri;
  return path ? (ownPictures.get(path) ?? ApiList.BASE_URL + path) : undefined;
}

/** The name of the file at a path. */
export const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/**
 * A name of 30 characters stays whole; from 31 on it is shortened.
 */
const LONG_NAME = 30;
export const shortName = (name: string) =>
  name.length > LONG_NAME ? beautifyAddress(name, 17, 10) : name;

const MEGABYTE = 1_000_000;

/**
 * Counts in thousands: 1,500,000 bytes become 1.5 before the MB format, while exactly 1,000,000 is
 * still shown in KB.
 */
export const sizeOf = (bytes: number) =>
  bytes > MEGABYTE
    ? `${normaliseValue(bytes / MEGABYTE)} MB`
    : `${normaliseValue(bytes / 1000) || '0.00'} KB`;
