import { File } from 'expo-file-system';

import { keepVideo, keptAddress } from '../keptVideos';
import { localFile } from '../localFile';

jest.mock('expo-file-system', () => jest.requireActual('./fakes/fileSystem'));

const given = 'https://vellora.test/media/The first light.mp4?size=5%25';
const wanted = 'https://vellora.test/media/The%20first%20light.mp4?size=5%25';

test('a file can be downloaded even if its address contains spaces', async () => {
  expect(await (await localFile(given)).text()).toBe(wanted);
  await keepVideo(given, 'Light.mp4', () => undefined);
  expect(await new File(await keptAddress('Light.mp4')).text()).toBe(wanted);
});
