import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';

import { longLinkOf } from './links.ts';
import { pages } from './pages.ts';
import { pageSettings, webFolder } from './settings.ts';
import { uploadAt } from './uploads.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.mp4': 'video/mp4',
};

const media = join(import.meta.dirname, 'media');

/** Where a path's file lies; null for a path that would leave its folder. */
function fileOf(path: string): string | null {
  const folders: [string, string][] = [
    ['media/', media],
    ['assets/flags/', join(media, 'drawn', 'flags')],
    ['', resolve(webFolder)],
  ];
  const [prefix, folder] = folders.find(([start]) => path.startsWith(start))!;
  const file = normalize(join(folder, decodeURIComponent(path.slice(prefix.length))));
  return file.startsWith(folder + sep) ? file : null;
}

/** Players ask for parts of a file, and won't seek in one that can't give them. */
async function sendFile(file: string, request: IncomingMessage, response: ServerResponse) {
  const size = (await stat(file)).size;
  const range = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '');
  const start = range?.[1] ? Number(range[1]) : 0;
  const end = range?.[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
  response.writeHead(range ? 206 : 200, {
    'Content-Type': TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
    'Content-Length': end - start + 1,
    'Accept-Ranges': 'bytes',
    'Access-Control-Allow-Origin': '*',
    'Cache-Control': file.includes(`${sep}_expo${sep}`)
      ? 'max-age=31536000, immutable'
      : 'no-cache',
    ...(range && { 'Content-Range': `bytes ${start}-${end}/${size}` }),
  });
  createReadStream(file, { start, end }).pipe(response);
}

/** The app's page, told where its servers are. */
async function sendApp(request: IncomingMessage, response: ServerResponse) {
  const page = await readFile(join(webFolder, 'index.html'), 'utf8').catch(() => null);
  if (!page) {
    response.writeHead(404, { 'Content-Type': 'text/plain' });
    return void response.end('The web app is not built yet: npm run build:web');
  }
  const hostName = new URL(`http://${request.headers.host ?? 'localhost'}`).hostname;
  const settings = JSON.stringify(pageSettings(hostName)).replaceAll('<', '\\u003c');
  response.writeHead(200, { 'Content-Type': TYPES['.html'], 'Cache-Control': 'no-cache' });
  response.end(page.replace('<head>', `<head><script>velloraSettings=${settings}</script>`));
}

export async function servePage(path: string, request: IncomingMessage, response: ServerResponse) {
  // A shared link opens the app, which finds out from the address what was shared.
  if (path === '' || path === 'index.html' || path === 'activity-link') {
    return sendApp(request, response);
  }
  const longLink = path.startsWith('l/') && longLinkOf(path.slice(2));
  if (longLink) return void response.writeHead(302, { Location: longLink }).end();
  const page = pages[path];
  if (page) {
    response.writeHead(200, { 'Content-Type': TYPES['.html'] });
    return void response.end(page);
  }
  const upload = uploadAt(path);
  if (upload) {
    response.writeHead(200, { 'Content-Type': upload.type, 'Access-Control-Allow-Origin': '*' });
    return void response.end(upload.data);
  }
  const file = fileOf(path);
  const exists = file && (await stat(file).catch(() => null))?.isFile();
  if (exists) return sendFile(file, request, response);
  response.writeHead(404).end();
}
