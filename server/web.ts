import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';
import { pipeline, Readable } from 'node:stream';

import { fileAt } from './areas.ts';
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
  '.pdf': 'application/pdf',
};

const media = join(import.meta.dirname, 'media');
const fonts = join(import.meta.dirname, '..', 'node_modules', '@expo-google-fonts');

function decoded(path: string): string | null {
  try {
    return decodeURIComponent(path);
  } catch {
    return null;
  }
}

/** Finds the file for a path. Returns null if the path is invalid or leads out of the folder. */
function fileOf(path: string): string | null {
  const folders: [string, string][] = [
    ['media/', media],
    ['assets/flags/', join(media, 'drawn', 'flags')],
    ['shop/', join(media, 'drawn', 'shop')],
    ['drive/banner/', join(media, 'drawn', 'scenes')],
    ['fonts/', fonts],
    ['', resolve(webFolder)],
  ];
  const [prefix, folder] = folders.find(([start]) => path.startsWith(start))!;
  const name = decoded(path.slice(prefix.length));
  const file = name && normalize(join(folder, name));
  return file?.startsWith(folder + sep) ? file : null;
}

interface Part {
  start: number;
  end: number;
}

/**
 * Reads a Range header. Returns undefined if the whole file is wanted, and null if the part doesn't exist.
 */
function partOf(range = '', size: number): Part | null | undefined {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return undefined;
  const start = first ? Number(first) : Math.max(0, size - Number(last));
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1;
  return start <= end ? { start, end } : null;
}

interface Content {
  size: number;
  type: string;
  read: (part?: Part) => Readable;
}

/** Sends a file or a part of it. Without parts, players couldn't seek in songs and videos. */
function sendContent(
  { size, type, read }: Content,
  request: IncomingMessage,
  response: ServerResponse,
) {
  // The connection may have been closed meanwhile.
  if (response.destroyed) return;
  const part = partOf(request.headers.range, size);
  if (part === null) {
    return void response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
  }
  response.writeHead(part ? 206 : 200, {
    'Content-Type': type,
    'Content-Length': part ? part.end - part.start + 1 : size,
    'Accept-Ranges': 'bytes',
    ...(part && { 'Content-Range': `bytes ${part.start}-${part.end}/${size}` }),
  });
  pipeline(read(part), response, () => undefined);
}

/** Sends the page of the app, with the addresses of the servers in it. */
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
  // A shared link opens the app. The app reads from the address what was shared.
  if (path === '' || path === 'index.html' || path === 'activity-link') {
    return sendApp(request, response);
  }
  const longLink = path.startsWith('l/') && longLinkOf(path.slice(2));
  if (longLink) return void response.writeHead(302, { Location: longLink }).end();
  const page = pages.get(path);
  if (page) {
    response.writeHead(200, { 'Content-Type': TYPES['.html'] });
    return void response.end(page);
  }
  // Each song and film has its own address, but many of them share a few sample files.
  const place = fileAt(path) ?? path;
  const upload = uploadAt(place);
  if (upload) {
    const { data, type } = upload;
    const read = (part?: Part) =>
      Readable.from([part ? data.subarray(part.start, part.end + 1) : data]);
    return sendContent({ size: data.length, type, read }, request, response);
  }
  const file = fileOf(place);
  const found = file && (await stat(file).catch(() => null));
  if (!found || !found.isFile()) return void response.writeHead(404).end();
  // The name contains a hash of the content, so the file can be cached for ever.
  const isHashed = /[.-][\da-f]{32}[.-]/.test(file);
  response.setHeader('Cache-Control', isHashed ? 'max-age=31536000, immutable' : 'no-cache');
  const type = TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream';
  const read = (part?: Part) => createReadStream(file, part);
  sendContent({ size: found.size, type, read }, request, response);
}
