import { chromium } from '@playwright/test';
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The fastest first: a browser without windows needs half the time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

function onPath(name: string): string | undefined {
  const path: string = process.env.PATH ?? '';
  const files = path.split(delimiter).map((folder) => join(folder, name));
  return files.find((file) => existsSync(file) && statSync(file).isFile());
}

/** Finds the browser for the journeys: the one from the setting CHROMIUM, or else one that is installed. */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return onPath(process.env.CHROMIUM) ?? process.env.CHROMIUM;
  const downloaded = chromium.executablePath();
  return NAMES.map(onPath).find(Boolean) ?? (existsSync(downloaded) ? downloaded : undefined);
}

/** Installs a browser if there is none. */
export function needChromium() {
  if (findChromium()) return;
  const run = (command: string, ...args: string[]) =>
    spawnSync(command, args, {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    }).status === 0;

  console.log('No Chromium here yet: getting one');
  const fromDebian =
    process.getuid?.() === 0 &&
    onPath('apt-get') &&
    run('apt-get', 'update') &&
    NAMES.slice(0, 2).some((name) =>
      run('apt-get', 'install', '--yes', '--no-install-recommends', name),
    );
  if (!fromDebian) run(process.execPath, 'node_modules/playwright/cli.js', 'install', 'chromium');
  if (!findChromium()) {
    console.error('Please install Chromium, or say where it is: CHROMIUM=/path/to/it npm test');
    process.exit(1);
  }
}
