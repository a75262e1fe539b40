/*
 * Builds the web app twice from a copy of its sources, once as it is and once with generated
 * areas, and compares the scripts that a browser loads until the first heading shows. The first
 * build must be finished before the areas are written, because both use the same copy. Each build
 * then gets its own server and browser, which are closed even if the measuring fails. In the
 * second build a generated area is also opened, which shows that the areas really are part of it.
 */
import { chromium } from '@playwright/test';
import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { cp, mkdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { test } from 'node:test';
import { promisify } from 'node:util';

import { LocalServer } from '../server/client.ts';
import { findChromium, needChromium } from './chromium.mts';

/**
 * The areas are written into this copy, so the real sources stay as they are. The path is
 * relative, so the test has to run from the root of the project.
 */
const FOLDER = 'dist/growth';
const SOURCES = [
  'assets',
  'public',
  'src',
  'index.ts',
  'package.json',
  'tsconfig.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
];
/**
 * Maps each widget to its folder under `components`, from which the import line is made.
 */
const WIDGETS = {
  Page: 'page',
  PagedList: 'list',
  Dialog: 'overlay',
  Pager: 'list',
  Picture: 'picture',
  TextInputComp: 'form',
  Loaded: 'status',
};
const AREAS = Array.from({ length: 11 }, (_, index) => `Grown${index + 1}`);

/** Writes an area with a few widgets. Each area uses others, so that the shared code differs too. */
function areaFile(name: string, index: number) {
  const widgets = Object.entries(WIDGETS);
  // The bits of `index + 1` choose the widgets. Index 0 gives 1, which takes places 0 and 4: Page
  // and Picture. Index 10 gives 11, binary 1011, which takes places 0, 1, 3, 4 and 5. With numbers
  // from 1 to 11 at least one bit is set, so no area is empty.
  const taken = widgets.filter((_widget, place) => (index + 1) & (1 << (place % 4)));
  const used = taken.map(([widget]) => widget);
  const line = ([widget, folder]: string[]) =>
    `import { ${widget} } from '@/components/${folder}/${widget}';`;
  // The `used` array refers to the imports, so they are not dropped as unused. The heading reads
  // "2 widgets of Grown1", and `start` waits for its middle words.
  return `${taken.map(line).join('\n')}
import { Text } from 'react-native';
const used = [${used.join(', ')}];
export const ${name}Main = () => <Text role="heading">{used.length + ' widgets of ${name}'}</Text>;
`;
}

async function insert(file: string, before: string, rows: string[]) {
  const text = await readFile(`${FOLDER}/src/navigation/${file}`, 'utf8');
  // `replace` would leave the text unchanged if the anchor were gone, and the areas would not be
  // registered.
  assert(text.includes(before), `${file} has no "${before}"`);
  const longer = text.replace(before, `${rows.join('\n')}\n${before}`);
  await writeFile(`${FOLDER}/src/navigation/${file}`, longer);
}

async function addAreas() {
  for (const [index, name] of AREAS.entries()) {
    await mkdir(`${FOLDER}/src/screens/${name}`);
    await writeFile(`${FOLDER}/src/screens/${name}/index.tsx`, areaFile(name, index));
  }
  const imports = AREAS.map((name) => `${name}: () => import('@/screens/${name}'),`);
  await insert('areas.tsx', "  Kit: () => import('@/", imports);
  const routes = AREAS.map((name) => `${name}: ['${name}Main'],`);
  await insert('routes.ts', "  Shell: ['", routes);
}

async function build(output: string) {
  const words = ['export', '--platform', 'web', '--output-dir', output];
  // Resolved here, because the child process runs in the copy and not in the project's root.
  const script = resolve('scripts/expo.mts');
  await promisify(execFile)(process.execPath, [script, ...words], { cwd: FOLDER });
}

/**
 * Counts the scripts that a first start loads until its screen is shown. Then it opens `route`, if given.
 */
async function start(output: string, route?: string) {
  const server = await new LocalServer().start({ WEB_DIR: `${FOLDER}/${output}` });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage();
    const scripts: Promise<string>[] = [];
    // Listening starts before the page is opened, so that the first scripts are counted too.
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') scripts.push(response.text());
    });
    await page.goto(server.address);
    await page.getByRole('heading').first().waitFor();
    // Takes only the scripts requested so far. What the route loads below stays out of the count.
    const texts = await Promise.all(scripts);
    if (route) {
      await page.evaluate(`vellora.open('${route}')`);
      await page.getByRole('heading', { name: 'widgets of' }).waitFor();
    }
    return { files: texts.length, bytes: texts.join('').length };
  } finally {
    await browser.close();
    await server.stop();
  }
}

test('the start of the app loads no more code if the app has more areas', async () => {
  needChromium();
  // Clears what a failed run left behind. The folder is removed at the end only if the checks
  // pass.
  await rm(FOLDER, { recursive: true, force: true });
  for (const name of SOURCES) await cp(name, `${FOLDER}/${name}`, { recursive: true });
  await symlink(resolve('node_modules'), `${FOLDER}/node_modules`, 'junction');
  await build('now');
  await addAreas();
  await build('grown');

  const now = await start('now');
  const grown = await start('grown', `${AREAS[0]}Main`);
  // An area that is loaded on demand may add files to the build, but none to the start.
  assert.equal(grown.files, now.files);
  // With more modules, their numbers get longer, which adds a few bytes.
  const more = grown.bytes - now.bytes;
  assert(more < 500, `${AREAS.length} areas add ${more} bytes to the start`);
  await rm(FOLDER, { recursive: true });
});
