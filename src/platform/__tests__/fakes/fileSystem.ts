import type { Directory, File } from 'expo-file-system';
import { Platform } from 'react-native';

/**
 * `expo-file-system` with files in memory. On an iPhone, folders list their files under `/private`, while
 * pickers and recorders give the addresses of the same files without it.
 */
const files = jest.requireActual<typeof import('expo-file-system')>('expo-file-system');
const { list } = files.Directory.prototype;

const asListed = (entry: Directory | File): Directory | File =>
  Object.create(entry, {
    uri: { value: entry.uri.replace('file:///', 'file:///private/') },
    exists: { get: () => entry.exists },
    delete: { value: () => entry.delete() },
    list: { value: () => (entry as Directory).list() },
  });

if (Platform.OS === 'ios') {
  files.Directory.prototype.list = function () {
    return list.call(this).map(asListed);
  };
}

const { open } = files.File.prototype;

/**
 * Behind the end of a file, there is nothing to read. Android refuses a place that no file can have, but an
 * iPhone ends the app.
 */
files.File.prototype.open = function (mode) {
  const handle = open.call(this, mode);
  const { get, set } = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(handle), 'offset')!;
  const moveTo = (place: number) => {
    if (place >= 0 && place < 2 ** 63) return set!.call(handle, place);
    const refusal = new Error(`No file has the place ${place}`);
    if (Platform.OS === 'ios') {
      queueMicrotask(() => {
        throw refusal;
      });
    }
    throw refusal;
  };
  return Object.defineProperty(handle, 'offset', { get, set: moveTo });
};

/** Downloads the address itself. Android takes only what is a valid URI. */
files.File.downloadFileAsync = async (url, to) => {
  const isIllegal = /[\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/i.test(url);
  if (Platform.OS === 'android' && isIllegal) throw new Error('Illegal character');
  const name = decodeURIComponent(new URL(url).pathname.replace(/.*\//, ''));
  const file = to instanceof files.Directory ? new files.File(to, name) : to;
  file.create({ overwrite: true });
  await file.write(url);
  return file;
};

/** Android can't tell the type of a file whose name contains a space or an unusual letter. */
files.File.prototype.preview = async function ({ mimeType } = {}) {
  const isKnown = Platform.OS === 'ios' || /^[\w.()%-]+$/.test(this.name);
  if (!mimeType && !isKnown) throw new Error('No app can show this file');
};

module.exports = files;
