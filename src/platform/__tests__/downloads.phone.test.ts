import { File } from 'expo-file-system';

import { keepVideo, keptAddress } from '../keptVideos';
import { showFile } from '../links';
import { localFile } from '../localFile';

jest.mock('expo-file-system', () => jest.requireActual('./fakes/fileSystem'));

const given = 'https://vellora.test/media/Light [live] 99%.mp4?size=5%25|';
const wanted = 'https://vellora.test/media/Light%20%5Blive%5D%2099%25.mp4?size=5%25%7C';

test('a file can be downloaded even if its address contains spaces and brackets', async () => {
  expect(await (await localFile(given)).text()).toBe(wanted);
  await keepVideo(given, 'Light.mp4', () => undefined);
  expect(await new File(await keptAddress('Light.mp4')).text()).toBe(wanted);
});

test.each(['Bible%20plan.pdf', 'plan.pdf'])('another app can show %s', async (name) => {
  await showFile(`https://vellora.test/media/${name}`, 'application/pdf');
});
