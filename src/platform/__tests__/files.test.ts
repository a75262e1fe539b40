/*
 * Passes one file through `appendFile` and compares what the form then holds. Each platform has
 * its own way to read the form, but both end in a `SentFile` whose content is the file's address,
 * so one expectation fits all.
 */
import { Platform } from 'react-native';

import { appendFile } from '../files/files';

const photo = { uri: 'file:///cache/4711', type: 'image/png', name: 'Easter morning.png' };

type SentFile = { name: string; type: string; content: string };

/** Phones use the FormData of React Native, which Expo changes. */
async function sentByPhone(): Promise<SentFile> {
  const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData');
  jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
  const form = new PhoneForm();
  await appendFile(form, 'photos[]', photo);
  const [part] = form.getParts();
  // The brackets belong to the field's name and must arrive unchanged.
  expect(part.headers['content-disposition']).toContain('name="photos[]"');
  // A phone's form holds only the address, and the content isn't read here.
  return { name: part.name, type: part.type, content: part.uri };
}

async function sentByBrowser(): Promise<SentFile> {
  // The simulated browser can't load files. Instead, the content of each file is its own address.
  globalThis.fetch = async (uri) =>
    ({ ok: true, blob: async () => new Blob([String(uri)]) }) as Response;
  const form = new FormData();
  await appendFile(form, 'photos[]', photo);
  const file = form.get('photos[]') as unknown as File;
  const reader = new FileReader();
  reader.readAsText(file);
  // Reading ends in a later task, so a listener added after `readAsText` still hears of it.
  await new Promise((resolve) => reader.addEventListener('load', resolve));
  return { name: file.name, type: file.type, content: String(reader.result) };
}

test('a file is sent with its content, name and media type', async () => {
  const sent = Platform.OS === 'web' ? await sentByBrowser() : await sentByPhone();
  expect(sent).toEqual({ name: photo.name, type: photo.type, content: photo.uri });
});
