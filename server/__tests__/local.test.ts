/*
 * Tests what the local server does beyond the normal use of the app: which pages may call it, how
 * it survives malformed input, how it serves files, and how rules delay or lose answers. Raw
 * requests go through `send` where the exact path or headers matter, and through `fetch`
 * elsewhere. The rules are added directly in the server's process, and a test waits with
 * `untilHeld` before it looks at the data, because a held request gives no other sign that it was
 * handled.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { request } from 'node:http';
import { test } from 'node:test';

import { reset } from '../areas.ts';
import { addPost } from '../feed/posts.ts';
import { addRule, release, untilHeld } from '../local.ts';
import { bundlerPort } from '../settings.ts';
import { endTokensOf } from '../tokens.ts';
import { keepUpload } from '../uploads.ts';
import { heard, root, signIn } from './community.ts';

/** Sends the path and the headers unchanged. `fetch` would correct some of them. */
async function send(path: string, headers: Record<string, string> = {}, method = 'GET') {
  const { hostname, port } = new URL(root());
  const sent = request({ hostname, port, path, method, headers }).end();
  // `once` also rejects if the request emits an error, so a broken connection fails the test
  // instead of leaving it waiting.
  const [answer] = await once(sent, 'response');
  // The body isn't needed, but it has to be consumed before the connection is released.
  answer.resume();
  return answer as { statusCode: number; headers: Record<string, string> };
}

test('a page from another server can use neither the API nor the tools for tests', async () => {
  const { host, port } = new URL(root());
  const own = `http://${host}`;
  // The two numbers are the statuses expected from the tools under `/_local/` and from the API.
  // The page of the bundler may use the API but not the tools, and another port on the same
  // machine may use neither.
  const callers: [headers: Record<string, string>, tools: number, api: number][] = [
    [{}, 200, 200],
    [{ origin: own }, 200, 200],
    [{ origin: `http://127.0.0.1:${bundlerPort}` }, 403, 200],
    [{ origin: 'http://127.0.0.1:3000' }, 403, 403],
    [{ origin: 'https://example.com' }, 403, 403],
    [{ origin: 'null' }, 403, 403],
    // Whoever owns a domain can let it point to this machine.
    [{ host: `example.com:${port}`, origin: `http://example.com:${port}` }, 403, 403],
    [{ host: `example.com:${port}` }, 403, 403],
  ];
  for (const [headers, tools, api] of callers) {
    const about = JSON.stringify(headers);
    assert.equal((await send('/_local/requests', headers)).statusCode, tools, about);
    assert.equal((await send('/_local/reset', headers, 'POST')).statusCode, tools, about);
    const answer = await send('/api/country_list', headers, 'POST');
    assert.equal(answer.statusCode, api, about);
    // The header must repeat the caller's own origin, and must be absent if the API refuses the
    // request or no origin was sent.
    const readers = api === 200 ? headers.origin : undefined;
    assert.equal(answer.headers['access-control-allow-origin'], readers, about);
  }
});

test('invalid requests and events don’t end the server', async () => {
  // `constructor` exists on every plain object, so a careless lookup by name would find it. Any
  // status but 200 will do here.
  for (const path of ['//', '/constructor', '/media/../../package.json']) {
    assert.notEqual((await send(path)).statusCode, 200, path);
  }
  const anna = signIn('anna');
  await anna.post('actionPost', { constructor: 1, __proto__: 1, action: 'constructor' });
  const socket = await anna.connect();
  socket.emit('constructor', null);
  socket.emit('post_comment', { commentData: [{ called_for: 'reply', reply: [null] }] });
  // An ordinary event after the invalid ones. Its answer shows that the server and this connection
  // are still working.
  socket.emit('unread_count');
  await heard(socket, 'unread_count_response');
});

test('a form with an incomplete file or a too large one is refused', async () => {
  const { headers } = signIn('anna');
  const post = async (body: BodyInit, type?: string) => {
    // The type is set only for the handwritten body. For a `FormData`, `fetch` has to supply it
    // with the matching boundary.
    const sent = { ...headers, ...(type && { 'content-type': type }) };
    const answer = await fetch(`${root()}api/updateProfilePic`, {
      method: 'POST',
      headers: sent,
      body,
    });
    return (await answer.json()) as { status: number; message: string };
  };
  // The closing line `--x--` is missing, so the file looks as if the connection broke off in the
  // middle.
  const begun = '--x\r\nContent-Disposition: form-data; name="file"; filename="a.jpg"\r\n\r\nabc';
  const broken = await post(begun, 'multipart/form-data; boundary=x');
  assert.deepEqual([broken.status, /completely/.test(broken.message)], [400, true]);

  const megabyte = new Uint8Array(1024 * 1024);
  const form = new FormData();
  // 200 × 1,048,576 bytes and one more make 209,715,201, which is a single byte above the limit.
  form.append('file', new Blob([...Array(200).fill(megabyte), 'a']), 'a.jpg');
  const large = await post(form);
  assert.deepEqual([large.status, /200 MB/.test(large.message)], [400, true]);
});

test('when a login ends, its sockets are closed', async () => {
  const anna = signIn('anna');
  // `signIn` issues a token on each call, so these are two separate logins of one member.
  const [here, elsewhere] = [await anna.connect(), await signIn('anna').connect()];
  endTokensOf(anna.id, { except: anna.headers.accesstoken });
  // The listener is added right after the tokens end, before the event loop can deliver the
  // disconnection.
  await heard(elsewhere, 'disconnect');
  assert.equal(here.connected, true);
});

test('an uploaded HTML file is sent as a download, so that browsers never show it as a page', async () => {
  // Maps the type given at the upload to the type that is served. The name is `page.html` both
  // times, so the extension doesn't decide.
  const kinds = { 'text/html': 'application/octet-stream', 'image/png': 'image/png' };
  for (const [type, served] of Object.entries(kinds)) {
    const path = keepUpload('page.html', type, Buffer.from('<script>'));
    const { headers } = await fetch(root() + path);
    assert.equal(headers.get('content-type'), served);
    assert.equal(headers.get('x-content-type-options'), 'nosniff');
  }
});

test('an invalid address gets the status 404', async () => {
  // The first two contain incomplete escapes, which can't be decoded. In the third, the slashes
  // are escaped, so `fetch` doesn't shorten the path and the server receives the climb out of the
  // folder.
  for (const path of ['%', 'media/%E0%A4%A', 'media/..%2f..%2fpackage.json']) {
    assert.equal((await fetch(root() + path)).status, 404, path);
  }
});

test('a player gets the part of a file that it asks for', async () => {
  const song = `${root()}media/audio/one-table.mp3`;
  const size = (await (await fetch(song)).arrayBuffer()).byteLength;
  // With a size of 1000, `bytes=-100` means the last 100 bytes, 900-999, and `bytes=995-` the last
  // five. A start at 1000 lies behind the end and gets 416 with no content. A unit other than
  // bytes is ignored, and the whole file is sent.
  const parts: [range: string, status: number, part: string | null, length: number][] = [
    ['bytes=0-9', 206, `bytes 0-9/${size}`, 10],
    ['bytes=-100', 206, `bytes ${size - 100}-${size - 1}/${size}`, 100],
    [`bytes=${size - 5}-`, 206, `bytes ${size - 5}-${size - 1}/${size}`, 5],
    [`bytes=${size}-`, 416, `bytes */${size}`, 0],
    ['lines=1-2', 200, null, size],
  ];
  for (const [range, status, part, length] of parts) {
    const answer = await fetch(song, { headers: { range } });
    assert.deepEqual([answer.status, answer.headers.get('content-range')], [status, part], range);
    assert.equal((await answer.arrayBuffer()).byteLength, length, range);
  }
});

test('a rule can keep back or lose the answer to a request, or ignore the request', async () => {
  const anna = signIn('anna');
  const post = addPost({ author: anna.id, description: 'Hello' });
  const like = () => anna.post('actionPost', { post_id: post.id, action: 2 });
  const path = 'api/actionPost';

  addRule({ path, hold: 'like' });
  const held = like();
  await untilHeld('like');
  // The server has stored the like although the app hasn't heard of it yet.
  assert.equal(post.likes.size, 1);
  // Another request has to get through while the first is held, so it must win this race.
  const isFirst = await Promise.race([held.then(() => 'held'), anna.post('dashboard')]);
  assert.notEqual(isFirst, 'held');
  release('like');
  assert.equal((await held).status, 200);

  addRule({ path, lose: true });
  await assert.rejects(like());
  // The request was carried out and only its answer was lost: the like went from 1 to 0.
  assert.equal(post.likes.size, 0);
  addRule({ path, drop: true });
  await assert.rejects(like());
  // Here the request itself was ignored. Had it been carried out, the like would be back and the
  // size 1.
  assert.equal(post.likes.size, 0);

  addRule({ path, hold: 'forgotten' });
  // The rejection is expected before `reset` causes it, so it never counts as unhandled.
  const forgotten = assert.rejects(like());
  await untilHeld('forgotten');
  reset();
  await forgotten;
});

test('a rule can also keep back the answer to a socket event', async () => {
  const socket = await signIn('anna').connect();
  const answers: unknown[] = [];
  socket.on('unread_count_response', (answer) => answers.push(answer));
  // For sockets, the name of the event takes the place of the path.
  addRule({ path: 'unread_count', hold: 'count' });
  socket.emit('unread_count');
  await untilHeld('count');
  // Checked after `untilHeld`, when the answer already exists on the server. An earlier check
  // would pass even without the rule.
  assert.deepEqual(answers, []);
  release('count');
  await heard(socket, 'unread_count_response');
});
