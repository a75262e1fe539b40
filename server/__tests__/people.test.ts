/*
 * Checks the sample data itself: member and artist pictures must differ from one another and exist
 * as files, and matrimony notifications must reach Daniel but not Anna. The first test reads the
 * tables directly, while the second signs in and asks through the API.
 */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { test } from 'node:test';

import { eventTexts } from '../events/texts.ts';
import { portraitOf } from '../media/index.ts';
import { isPresent, members } from '../members.ts';
import { artists } from '../music/library.ts';
import { signIn } from './community.ts';

test('every sample member and artist has a different picture', () => {
  const pictures = [
    ...members.rows.filter(isPresent).map(({ profile_image }) => profile_image),
    ...artists.rows.flatMap(({ image }) => image || []),
  ];
  assert.ok(pictures.length > 90);
  assert.equal(new Set(pictures).size, pictures.length);
  // These portraits join after the uniqueness check, so they may repeat or match a member's
  // picture. Only their files must exist.
  const onStage = eventTexts.flatMap((text) => text[8]).map(portraitOf);
  const missing = [...pictures, ...onStage].filter(
    (path) => !existsSync(new URL(`../${path}`, import.meta.url)),
  );
  assert.deepEqual(missing, []);
});

test('only members with a matrimony profile get sample notifications about matrimony', async () => {
  const types = async (name: string) =>
    (await signIn(name).post<{ type: string }[]>('EventNotification')).data.map(({ type }) => type);
  const [annas, daniels] = [await types('anna'), await types('daniel')];
  const ofMatrimony = (type: string) => ['14', '15', '16'].includes(type);
  assert.deepEqual(annas.filter(ofMatrimony), []);
  assert.ok(daniels.some(ofMatrimony));
});
