/** Starts the local server and the app, for a browser on this machine or for a phone near it. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

// Draws pictures that were added since the install.
import './draw-pictures.mts';
import './draw-media.mts';

const LOGINS = `
  anna@vellora.test, daniel@vellora.test and ruth@vellora.test sign in with the password blessed1,
  visitor@vellora.test with the code 123456.
`;

const forPhone = process.argv[2] === 'phone';
const { PORT = '4600', SOCKET_PORT = '4543', BUNDLER_PORT = '8081' } = process.env;
const address = `http://localhost:${BUNDLER_PORT}`;

const isFree = (port: string) =>
  new Promise<boolean>((answer) => {
    const probe = createServer().once('error', () => answer(false));
    probe.listen(Number(port), () => probe.close(() => answer(true)));
  });

const taken: string[] = [];
for (const [name, port] of Object.entries({ PORT, SOCKET_PORT, BUNDLER_PORT })) {
  if (!(await isFree(port))) taken.push(`${name}=${port}`);
}
if (taken.length) {
  console.error(`Already in use, perhaps by another Vellora: ${taken.join(' ')}
Put other ports before the command: ${taken.join(' ').replace(/\d+/g, '...')} npm start`);
  process.exit(1);
}

/** The output of both processes before the app is open. It is shown only if they fail. */
let unseen = '';
let isOpen = false;
const show = (text: Buffer) => void (isOpen ? process.stdout.write(text) : (unseen += text));

function start(script: string, args: string[], env: Record<string, string>) {
  // For a phone, the bundler shows a code to scan, and can be controlled with the keyboard.
  const child = spawn(process.execPath, [script, ...args], {
    stdio: forPhone ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, ...env },
  });
  child.stdout?.on('data', show);
  child.stderr?.on('data', show);
  return child;
}

const children = [
  start('server/index.ts', [], { PORT, SOCKET_PORT, HOST: forPhone ? '0.0.0.0' : '127.0.0.1' }),
  start(
    'scripts/expo.mts',
    ['start', '--port', BUNDLER_PORT, ...(forPhone ? ['--lan', '--dev-client'] : ['--localhost'])],
    {
      EXPO_PUBLIC_SERVER_PORT: PORT,
      EXPO_PUBLIC_SOCKET_PORT: SOCKET_PORT,
      // Without a phone, the bundler needn't announce itself on the network.
      ...(!forPhone && { EXPO_UNSTABLE_HEADLESS: '1' }),
    },
  ),
];

/** Lets the bundler build the app before its address is printed, so that the page opens at once. */
async function openForBrowser() {
  console.log('Vellora is being put together. The first time takes up to a minute.');
  const get = (path: string) => fetch(address + path).then((reply) => reply.text());
  while (!(await get('/status').catch(() => ''))) await wait(200);
  const bundle = /<script src="([^"]+)"/.exec(await get('/'))?.[1];
  if (bundle) await get(bundle.replaceAll('&amp;', '&'));
  console.log(`\n  Vellora is open at ${address}\n${LOGINS}\n  Ctrl-C ends it.\n`);
  isOpen = true;
}

// If the server or the bundler ends, the other one ends too.
const end = () => children.forEach((child) => child.kill());
process.on('SIGINT', end);
process.on('SIGTERM', end);
const ended = children.map((child) => once(child, 'exit'));

if (forPhone) console.log(LOGINS);
else openForBrowser().catch(() => undefined);

const [code] = await Promise.race(ended);
end();
await Promise.all(ended);
if (code && !isOpen) console.error(unseen);
process.exit(code ?? 0);
