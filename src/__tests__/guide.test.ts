/*
 * Checks the relative links in the guides against the files on disk, and the linked names against
 * the exports.
 */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const read = (path: string) => readFileSync(path, 'utf8');

function exportsName(path: string, name: string) {
  const words = '(?:default|async|const|function|class|type|interface)';
  // Finds "export async function name" as well as a name within "export { … }", even over several
  // lines.
  return new RegExp(`^export (?:(?:${words} )+|\\{[^}]*\\b)${name}\\b`, 'm').test(read(path));
}

test.each(['README.md', 'docs/building-a-screen.md'])(
  'the links in %s lead to existing files and exports',
  (page) => {
    const links = [...read(page).matchAll(/\[([^\]]+)\]\((?!http)([^)]+)\)/g)];
    const missing = links.filter(([, name, link]) => {
      const path = join(dirname(page), link);
      const isExport = /^\w+$/.test(name) && /\.tsx?$/.test(path);
      return !existsSync(path) || (isExport && !exportsName(path, name));
    });
    // Otherwise a pattern that matches nothing would pass.
    expect(links).not.toEqual([]);
    expect(missing.map(([text]) => text)).toEqual([]);
  },
);
