/*
 * Checks that file addresses in stored texts survive a change of the app's folder, by storing with
 * an old folder name and reading with the current one.
 */
import { plainStore } from '../storage/storage';

const folder = (name: string) => `file:///var/mobile/Containers/Data/Application/${name}/Library/`;

jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///var/mobile/Containers/Data/Application/NEW-1/Library/Caches/' } },
}));

test('a stored address leads to its file also after an update of the app has moved it', async () => {
  const entry = (name: string) =>
    JSON.stringify([`${folder(name)}Caches/a.jpg`, `${folder(name)}Caches/b.jpg`]);
  // Both addresses in the text have to be changed, not just the first.
  await plainStore.set('outbox 1 1', entry('0LD-1'));
  expect(await plainStore.get('outbox 1 1')).toBe(entry('NEW-1'));
});
