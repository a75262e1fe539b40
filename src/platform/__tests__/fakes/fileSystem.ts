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

/** Downloads the address itself. Android takes only what is a valid URI. */
files.File.downloadFileAsync = async (url, to) => {
  const isIllegal = /[\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/i.test(url);
  if (Platform.OS === 'android' && isIllegal) throw new Error('Illegal character');
  const file = to instanceof files.Directory ? new files.File(to, 'downloaded') : to;
  file.create({ overwrite: true });
  await file.write(url);
  return file;
};

module.exports = files;
