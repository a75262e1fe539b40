/**
 * Runs all checks, or only some of them:
 *
 *   npm test
 *   npm test -- types lint
 *   npm test -- unit session     only the unit tests in files with "session" in their names
 *   npm test -- journeys feed    only the journeys in files with "feed" in their names, after a new web build
 */
import { spawn } from 'node:child_process';
import { cp, mkdtemp, readdir, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { needChromium } from './chromium.mts';

interface Ended {
  ok: boolean;
  output: string;
}

/** Runs a command in a shell. `words` are added to the command as they are. */
function run(command: string, words: string[] = [], folder = '.'): Promise<Ended> {
  const quoted = words.map((word) => JSON.stringify(word));
  return new Promise((done) => {
    const child = spawn([command, ...quoted].join(' '), {
      shell: true,
      cwd: folder,
      stdio: ['ignore', 'pipe', 'pipe'],
      // A time zone with an unusual difference to UTC, so that mistakes with time zones show.
      env: { ...process.env, CI: '1', TZ: 'Asia/Kathmandu' },
    });
    let output = '';
    const take = (text: Buffer) => void (output += text);
    child.stdout.on('data', take);
    child.stderr.on('data', take);
    child.on('close', (code) => done({ ok: code === 0, output }));
  });
}

async function inTemporaryFolder(work: (folder: string) => Promise<Ended>): Promise<Ended> {
  const folder = await mkdtemp(join(tmpdir(), 'vellora-'));
  return work(folder).finally(() => rm(folder, { recursive: true, force: true }));
}

const expo = `node ${JSON.stringify(resolve('scripts/expo.mts'))}`;

/** Generates the Android and iOS projects from app.config.ts, as a build does. */
const generateNativeSettings = () =>
  inTemporaryFolder(async (folder) => {
    for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets']) {
      await cp(name, join(folder, name), { recursive: true });
    }
    await symlink(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
    return run(`${expo} prebuild --no-install`, [], folder);
  });

/** The journeys with wrong answers don't depend on time as others do, so more of them can run at once. */
async function allJourneys(): Promise<Ended> {
  const odd = await run('playwright test --config e2e odd-answers --workers 75%');
  const others = await run('playwright test --config e2e --grep-invert odd-answers');
  return { ok: odd.ok && others.ok, output: odd.output + others.output };
}

const steps: Record<string, (words: string[]) => Promise<Ended>> = {
  types: () => run('tsc --noEmit --project .'),
  lint: () => run('npm run lint'),
  unit: (words) => run('jest --maxWorkers=50%', words),
  server: async (words) => {
    const folder = 'server/__tests__';
    const wanted = new RegExp(`(${words.join('|')}).*\\.test\\.ts$`);
    const files = (await readdir(folder)).filter((name) => wanted.test(name));
    if (files.length === 0) return { ok: false, output: `No file in ${folder} has this name.` };
    const paths = files.map((name) => join(folder, name));
    return run('node --test --test-reporter=tap', paths);
  },
  faults: () => run('node --test --test-reporter=tap --test-force-exit scripts/faults.test.mts'),
  growth: () => run('node --test --test-reporter=tap scripts/growth.test.mts'),
  web: () => run('npm run build:web'),
  phones: () =>
    inTemporaryFolder((folder) =>
      run(`${expo} export --platform android --platform ios --output-dir`, [folder]),
    ),
  native: generateNativeSettings,
  journeys: (words) =>
    words.length === 0 ? allJourneys() : run('playwright test --config e2e', words),
};

/** These can be followed by parts of file names. */
const byFile = ['unit', 'server', 'journeys'];

/** The steps named on the command line, each with the words that follow it. */
function chosenSteps(words: string[]): Map<string, string[]> {
  if (words.length === 0) return new Map(Object.keys(steps).map((name) => [name, []]));
  const chosen = new Map<string, string[]>();
  let current: string[] | undefined;
  for (const word of words) {
    if (word in steps) {
      chosen.set(word, []);
      current = byFile.includes(word) ? chosen.get(word) : undefined;
    } else if (current) current.push(word);
    else {
      console.error(`"${word}" is not a step. The steps are ${Object.keys(steps).join(', ')}.
Only ${byFile.join(', ')} can be followed by parts of file names.`);
      process.exit(1);
    }
  }
  if (chosen.has('journeys') && !chosen.has('web')) chosen.set('web', []);
  return chosen;
}

const tests = ['unit', 'server', 'faults', 'growth', 'journeys'];
const total = { passed: 0, failed: 0, skipped: 0 };

/**
 * Adds the numbers in the last lines of the test tools, such as "Tests: 1 failed, 2 passed" or "  2 passed
 * (3s)".
 */
function count(output: string) {
  const lines = stripVTControlCharacters(output)
    // The server's tests end with lines such as "# pass 2" and "# fail 1".
    .replace(/^# (pass|fail) (\d+)$/gm, '  $2 $1ed')
    .match(/^(Tests:.*|  \d+ (passed|failed|skipped).*)$/gm);
  for (const [, number, kind] of (lines ?? [])
    .join('\n')
    .matchAll(/(\d+) (passed|failed|skipped)/g)) {
    total[kind as keyof typeof total] += Number(number);
  }
}

/** The journeys that passed only at a second try. Each of them may have a fault. */
const triedAgain = (output: string) =>
  [...stripVTControlCharacters(output).matchAll(/^ {2}\d+ flaky\n((?: {4}.+\n)+)/gm)]
    .map(([, journeys]) => journeys)
    .join('');

const failed: string[] = [];

async function take(name: string, words: string[]) {
  const start = Date.now();
  const { ok, output } = await steps[name](words);
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${ok ? 'ok    ' : 'FAILED'}  ${name.padEnd(8)}  ${seconds} s`);
  if (tests.includes(name)) count(output);
  const unsteady = triedAgain(output);
  if (unsteady) console.log(`        passed only when tried again:\n${unsteady}`);
  if (ok) return;
  failed.push(name);
  console.log(`\n${output.trim()}\n`);
}

const chosen = chosenSteps(process.argv.slice(2));
if (chosen.has('journeys')) needChromium();

// The journeys run last and alone, because some of them depend on time.
const journeys = chosen.get('journeys');
chosen.delete('journeys');
await Promise.all([...chosen].map(([name, words]) => take(name, words)));
if (journeys && !failed.includes('web')) await take('journeys', journeys);

if (failed.length) console.log(`Failed: ${failed.join(', ')}`);
if (journeys || tests.some((name) => chosen.has(name))) {
  const skipped = total.skipped ? `, ${total.skipped} skipped` : '';
  console.log(`${total.passed} passed, ${total.failed} failed${skipped}`);
}
process.exitCode = failed.length ? 1 : 0;
