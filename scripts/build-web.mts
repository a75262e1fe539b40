/** Builds the app for browsers: npm run build:web */
import { execFileSync } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

// Draws pictures that were added since the install.
import './draw-pictures.mts';
import './draw-media.mts';

const FOLDER = 'dist/web';
const PARTS = 4;

/** Splits a bundle between its modules into parts of about the same length. */
function cut(bundle: string): string[] {
  const parts = [''];
  for (const module of bundle.split(/^(?=__d\()/m)) {
    if (parts.at(-1)!.length > bundle.length / PARTS) parts.push('');
    parts[parts.length - 1] += module;
  }
  return parts;
}

execFileSync(
  process.execPath,
  ['scripts/expo.mts', 'export', '--platform', 'web', '--output-dir', FOLDER],
  { stdio: 'inherit' },
);

// The app starts faster with several scripts, because a browser can read them at the same time.
const pageFile = join(FOLDER, 'index.html');
const page = readFileSync(pageFile, 'utf8');
const [tag, path] = /<script src="([^"]+\/index-\w+\.js)" defer><\/script>/.exec(page)!;
const tags = cut(readFileSync(join(FOLDER, path), 'utf8')).map((part, index) => {
  const name = path.replace('.js', `-${index + 1}.js`);
  writeFileSync(join(FOLDER, name), part);
  return tag.replace(path, name);
});
rmSync(join(FOLDER, path));
writeFileSync(pageFile, page.replace(tag, tags.join('')));
