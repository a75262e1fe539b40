/*
 * Checks downloads with a fake file system: which address is asked for, how long the screen stays
 * on, and whether a file can be handed to another app.
 */
import { File } from 'expo-file-system';

import { keepVideo, keptAddress } from '../files/keptVideos';
import { showFile } from '../files/links';
import { localFile } from '../files/localFile';
import { screen } from './fakes/keepAwake';

jest.mock('expo-file-system', () => jest.requireActual('./fakes/fileSystem'));
jest.mock('expo-keep-awake', () => jest.requireActual('./fakes/keepAwake'));

/**
 * Mixes raw characters with an escape that is already there. The lone % becomes %25, but the %25
 * in the query must not become %2525.
 */
const given = 'https://vellora.test/media/Light [live] 99%.mp4?size=5%25|';
const wanted = 'https://vellora.test/media/Light%20%5Blive%5D%2099%25.mp4?size=5%25%7C';

test('a file can be downloaded even if its address contains spaces and brackets', async () => {
  expect(await (await localFile(given)).text()).toBe(wanted);
  await keepVideo(given, 'Light.mp4', () => undefined);
  expect(await new File(await keptAddress('Light.mp4')).text()).toBe(wanted);
});

test('the screen stays on until a download has ended', async () => {
  const settled = () => new Promise(setImmediate);
  // The promise below puts its reject function here at once, so the test decides when the download
  // fails.
  let breakOff = (_failure: Error) => {};
  const download = new Promise<File>((_done, fail) => (breakOff = fail));
  jest.spyOn(File, 'downloadFileAsync').mockReturnValueOnce(download);
  const kept = keepVideo(given, 'Light.mp4', () => undefined);
  await settled();
  expect(screen.staysOn).toBe(true);
  breakOff(new Error('Lost'));
  await expect(kept).rejects.toThrow('Lost');
  await settled();
  expect(screen.staysOn).toBe(false);
});

test.each(['Bible%20plan.pdf', 'plan.pdf'])('another app can show %s', async (name) => {
  // Nothing is expected explicitly: the test fails if showFile rejects, for an escaped name as
  // well as for a plain one.
  await showFile(`https://vellora.test/media/${name}`, 'application/pdf');
});
