/*
 * Sends real requests to a local server and checks what arrives there: forms, files, content types
 * and uploads in pieces. The server can hold a request or answer it by a rule, so the state during
 * a request and after a failure can be seen. A fake of the screen lock shows whether the screen is
 * kept on meanwhile.
 */
import { screen } from '@/platform/__tests__/fakes/keepAwake';

import { server } from './localServer';
import { addressOf } from './network';
import { until } from './until';

jest.mock('expo-keep-awake', () => jest.requireActual('@/platform/__tests__/fakes/keepAwake'));

/**
 * These modules are imported by a call instead of at the top, so that none of their code runs
 * before the server has started.
 */
const loadCore = async () => ({
  ...(await import('../connection/ManageData')),
  ...(await import('../connection/pieces')),
  ...(await import('../connection/request')),
});

let core: Awaited<ReturnType<typeof loadCore>>;
beforeAll(async () => {
  await server.start();
  core = await loadCore();
});
afterAll(() => server.stop());

test('a form arrives complete, with its lists and files', async () => {
  // A line has 29 characters but 31 bytes, because "ü" and "ß" take two each in UTF-8. The file is
  // therefore 155,000 bytes long, and a size counted in characters would be 10,000 too small.
  const text = 'Baptised in the river, Grüße\n'.repeat(5000);
  await core.ask({
    path: 'api/christian_identity',
    token: 'none',
    quiet: true,
    fields: {
      commit: 1,
      left_out: undefined,
      'church[]': ['St Mary & St John', 'Grüner Weg'],
      'certificate[]': [
        { uri: addressOf(text), type: 'text/plain', name: 'certificate.txt' },
        { uri: addressOf('photo'), type: 'image/jpeg', name: 'church.jpg' },
      ],
    },
  });

  const [{ fields, files, headers }] = await server.requests('api/christian_identity');
  const field = 'certificate[]';
  // Numbers arrive as texts, and a field that is undefined isn't sent at all, not even as the text
  // "undefined".
  expect(fields).toEqual({ commit: '1', 'church[]': ['St Mary & St John', 'Grüner Weg'] });
  expect(files).toEqual([
    { field, name: 'certificate.txt', type: 'text/plain', size: Buffer.byteLength(text) },
    { field, name: 'church.jpg', type: 'image/jpeg', size: 5 },
  ]);
  expect(headers).not.toHaveProperty('accesstoken');
});

// The second file is empty and has no name, but it still counts as a file.
test.each([
  ['a file', true, { photo: { uri: addressOf('photo'), type: 'image/jpeg', name: 'photo.jpg' } }],
  ['a list of files', true, { 'photos[]': [{ uri: addressOf(''), type: 'image/jpeg', name: '' }] }],
  ['no file', false, { search: 'sea' }],
])('a form with %s keeps the screen on: %s', async (_name, staysOn, fields) => {
  const path = 'api/christian_identity';
  // The request is held at the server so that the screen can be checked while it is under way.
  const held = await server.hold(path);
  const answer = core.ask({ path, fields, quiet: true });
  await held.arrived();
  expect(screen.staysOn).toBe(staysOn);
  await held.release();
  await answer;
  // The screen may be released a little after the answer, so this waits instead of checking once.
  await until(() => !screen.staysOn);
});

const FORM = /^multipart\/form-data; ?boundary=/;
/**
 * A request without fields can carry this type without a boundary, as it has no parts to separate.
 */
const NO_FORM = /^multipart\/form-data$/;
const URLENCODED = /^application\/x-www-form-urlencoded;charset=UTF-8$/i;

test.each([
  ['api/country_list', {}, NO_FORM],
  ['api/getUploadedVideo', {}, NO_FORM],
  ['api/ottDashboard', {}, undefined],
  ['api/talentDashboard', {}, undefined],
  ['api/getStar', {}, undefined],
  ['api/getDashboard', {}, undefined],
  ['api/getMyNgo', {}, undefined],
  ['api/getNgoType', {}, undefined],
  ['api/getPaymentHistory', {}, undefined],
  ['api/getAllNgo', {}, undefined],
  ['api/getAllNgo', { fields: { search: 'sea' } }, FORM],
  ['api/getFriendList', { fields: { search: 'sea' } }, FORM],
  ['api/getFriendList', { fields: { page: 1 }, urlencoded: true }, URLENCODED],
  ['api/trendevent', { urlencoded: true }, URLENCODED],
])('a request to %s with %j has the content type %s', async (path, how, type) => {
  // A path can occur twice in the table, and the first recorded request is the one that is
  // checked, so older ones have to go.
  await server.reset();
  await core.ask({ path, ...how, quiet: true });
  const [{ headers = {} }] = await server.requests(path);
  // Where the table has undefined, the header has to be missing.
  expect(headers['content-type']).toEqual(type && expect.stringMatching(type));
});

describe('a file that is sent in pieces', () => {
  const path = 'api/chunkUploadApi';
  const video = 'Baptised in the river, Grüße\n'.repeat(5000);
  const file = { uri: addressOf(video), type: 'video/mp4', name: 'river.mp4' };
  const send = () =>
    core.sendInPieces({ path, file, mediaType: 'video', onProgress: () => undefined });

  beforeEach(async () => {
    await server.reset();
    const fields = { email: 'anna@vellora.test', password: 'blessed1' };
    const login = await core.ask({ path: 'api/user_login', token: 'none', fields });
    if (login.kind === 'done') {
      core.ManageData.LoginUserAccessToken = String(login.reply.access_token);
    }
  });

  test('arrives complete, or stops at the first piece that fails', async () => {
    for (const failure of [{ text: 'Bad gateway' }, { reply: { status: 400 } }]) {
      // The first rule lets 56 pieces pass and the second spoils the next, once with a text that
      // isn't JSON and once with a status of 400. Each attempt thus ends after 57 requests, which
      // makes 114 for both.
      await server.rule({ path, times: 56 });
      await server.rule({ path, ...failure });
      expect(await send()).toBeUndefined();
    }
    expect(await server.requests(path)).toHaveLength(2 * 57);

    expect(await send()).toBeDefined();
    // The pieces of the two failed attempts are skipped. The rest must give the whole data URL
    // when joined in order, so a lost, doubled or swapped piece would show.
    const pieces = (await server.forms(path)).slice(2 * 57);
    const sent = pieces.map((piece) => piece?.chunk).join('');
    expect(pieces).toHaveLength(100);
    expect(sent).toBe(`data:video;base64,${Buffer.from(video).toString('base64')}`);
  });

  test('has arrived when the last answer brings its id, also without a status', async () => {
    await server.rule({ path, times: 99 });
    // The 100th and last answer has an id but no status. The id alone is enough, and it becomes
    // the result.
    await server.rule({ path, reply: { data: { media_id: 7 } } });
    expect(await send()).toBe(7);
  });

  test('is cancelled when another upload begins', async () => {
    const held = await server.hold(path);
    const left = send();
    // The first upload must have reached the server before the second begins. It then stops after
    // its one piece, which explains the 1 + 100 requests at the end.
    await held.arrived();
    expect(screen.staysOn).toBe(true);
    const next = send();
    await held.release();
    expect(await left).toBeUndefined();
    expect(await next).toBeDefined();
    await until(() => !screen.staysOn);
    expect(await server.requests(path)).toHaveLength(1 + 100);
  });
});
