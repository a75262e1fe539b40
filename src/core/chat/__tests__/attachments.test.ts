/*
 * Follows files from the moment they are picked until their chat messages are sent: upload,
 * waiting, refusal, another try and the end of the login. Uploads are answered by the test, and
 * the messages go to a fake chat server whose replies move the queue on. Each test signs in afresh
 * and discards what is left unsent.
 */
import { clearCaches } from '@/platform/files/caches';
import type { PickedFile } from '@/platform/picking/pickMedia';

import { chatServer } from '../../__tests__/chatServer';
import { ManageData } from '../../connection/ManageData';
import { ask } from '../../connection/request';
import { beginLogin, endLogin } from '../../connection/session';
import { current } from '../../store/Store';
import { unsentMessages } from '../outgoing';
import { sendFiles, sendmessage } from '../writing';

jest.mock('socket.io-client', () => jest.requireActual('../../__tests__/chatServer'));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));
jest.mock('@/platform/files/caches', () => ({ clearCaches: jest.fn(async () => undefined) }));
jest.mock('@/platform/picking/shrink', () => ({
  shrinkPicture: async (file: object) => ({ ...file, type: 'image/jpeg' }),
}));
jest.mock('@/platform/files/files', () => ({
  ...jest.requireActual('@/platform/files/files'),
  // One address stands for a file that has disappeared since it was picked; all the others exist.
  isFileThere: async (uri: string) => uri !== 'file:///gone',
}));
jest.mock('../../connection/request', () => ({
  ...jest.requireActual('../../connection/request'),
  ask: jest.fn(),
}));

type Answered = ReturnType<typeof ask>;
type Upload = Parameters<typeof ask>[0];
/** Answers the requests that upload files. */
const upload = jest.fn<Answered, [Upload]>();
// Other questions fail without an answer, so they can't use up an answer that was meant for an
// upload.
jest
  .mocked(ask)
  .mockImplementation((async (question: Upload) =>
    question.path === 'api/chatImage' ? upload(question) : { kind: 'noAnswer' }) as typeof ask);

const ruth = { user_id: 3, full_name: 'Ruth Keller', profile_image: '' };
const picked = (name: string, type: string): PickedFile => ({
  uri: `file:///${name}`,
  name,
  type,
  size: 10,
});

/**
 * Runs the pending promises and the timers that are due, without moving the clock on, so no time
 * limit passes.
 */
const settled = () => jest.advanceTimersByTimeAsync(0);
const unsent = () => unsentMessages.among(current('OUTBOX_STATE_CHANGE'));
const sent = () =>
  chatServer.sent.filter(({ event }) => event === 'sendMessage').map(({ data }) => data);
/** The names of the files in each upload since the last call. */
const uploaded = () =>
  upload.mock.calls
    .splice(0)
    .map(([{ fields }]) => (fields!['image[]'] as PickedFile[]).map(({ name }) => name));

/** Sets the data of the server's next answer to an upload. */
const answer = (data: unknown) =>
  upload.mockImplementationOnce(async ({ reads }) => ({
    kind: 'done',
    reply: { status: 200 },
    data: reads!.read(data),
  }));

beforeEach(async () => {
  jest.useFakeTimers();
  await beginLogin('token');
  ManageData.LoginUserID = 1;
  chatServer.accept();
  await settled();
  // Connecting may send events of its own, so the record starts after that.
  chatServer.sent = [];
});
// Without this option unsent messages would be kept for the next login and turn up in the
// following test.
afterEach(() => endLogin({ discardsUnsent: true }));

test('files are uploaded once and together, even if their messages have to be sent again', async () => {
  // The server may wrap a name in a list or give it plainly. The answers belong to the files by
  // their position.
  answer([['a.jpg'], 'b.pdf']);
  sendFiles(ruth, [picked('a', 'image/png'), picked('b', 'application/pdf')]);
  await settled();
  expect(uploaded()).toEqual([['a', 'b']]);
  const document = { uri: 'b.pdf', name: 'b', type: 'application/pdf', size: 10 };
  expect(sent()).toMatchObject([{ message: 'a.jpg', message_type: 5 }]);

  // The first message had no reply, so it is sent again on the new connection with the name that
  // is already known. The second message waits until the first is settled.
  chatServer.cut();
  chatServer.accept();
  await settled();
  expect(sent()).toMatchObject([{ message: 'a.jpg' }, { message: 'a.jpg' }]);
  // A refusal settles the first message too, and the document follows as the third event. It
  // carries its details as JSON, while a picture is sent by its name alone.
  chatServer.say('errorMsg', { message_id: sent()[0].message_id, message: 'Not now' });
  await settled();
  expect(sent()[2]).toMatchObject({ message: JSON.stringify(document), message_type: '8' });
  void unsentMessages.sendAgain(unsent()[0]);
  await settled();
  // The earlier check emptied the list of uploads, so [] proves that neither the new connection
  // nor `sendAgain` uploaded anything again.
  expect(uploaded()).toEqual([]);
});

test('a file that can’t be uploaded stays with the reason, and the others are still sent', async () => {
  // The null belongs to "b", which is refused while "a" goes on. The third file is missing on the
  // device, so it isn't part of the upload and needs no place in the answer.
  answer([['a.jpg'], null]);
  sendFiles(
    ruth,
    ['a', 'b', 'gone'].map((name) => picked(name, 'image/png')),
  );
  await settled();
  expect(uploaded()).toEqual([['a', 'b']]);
  expect(unsent().map(({ state, reason }) => [state, reason])).toEqual([
    ['sending', undefined],
    ['refused', 'It was not accepted.'],
    ['refused', 'The file is no longer on this device.'],
  ]);

  // This time the server gives a reason, which replaces the general one. Only "b" is uploaded
  // again.
  upload.mockResolvedValueOnce({ kind: 'refused', reply: { status: 400, message: 'Too large' } });
  void unsentMessages.sendAgain(unsent()[1]);
  await settled();
  expect([uploaded(), unsent()[1].reason]).toEqual([[['b']], 'Too large']);
});

test('the files of messages that wait stay on the device when the login ends', async () => {
  chatServer.cut();
  sendFiles(ruth, [picked('a.mp4', 'video/mp4'), picked('b.pdf', 'application/pdf')]);
  await settled();
  // The login ends without discarding, so the messages stay in the queue. Their files have to be
  // named to `clearCaches`, or there would be nothing left to send later.
  await endLogin();
  const [kept] = jest.mocked(clearCaches).mock.lastCall!;
  expect(new Set(kept)).toEqual(new Set(['file:///a.mp4', 'file:///b.pdf']));
});

test('a text doesn’t wait for the upload of files, and a file that is deleted meanwhile isn’t sent', async () => {
  // Keeps the upload open until the test calls `end`, so that the text and the deletion happen in
  // between.
  let end = (_answer: Awaited<Answered>) => {};
  upload.mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  sendFiles(ruth, [picked('a', 'video/mp4'), picked('b', 'video/mp4')]);
  sendmessage(ruth, 'Wait for it');
  await settled();
  expect(sent()).toMatchObject([{ message: 'Wait for it' }]);
  unsentMessages.discard(unsent()[0].number);
  // The answer still names both files, since both were uploaded. The message of the first was
  // discarded meanwhile, so its name must not be sent.
  end({ kind: 'done', data: ['a.mp4', 'b.mp4'], reply: { status: 200 } });
  // The text occupies the queue until the server confirms it, and then the message of the second
  // file can follow.
  chatServer.say('sent', { chat_id: 'chat', message_id: sent()[0].message_id });
  await settled();
  expect(sent().map(({ message }) => String(message))).toEqual([
    'Wait for it',
    expect.stringContaining('b.mp4'),
  ]);
});
