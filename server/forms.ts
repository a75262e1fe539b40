import busboy from 'busboy';
import type { IncomingMessage } from 'node:http';

import type { Call, Upload } from './frame.ts';
import { keepUpload } from './uploads.ts';

const LARGEST_UPLOAD = 200 * 1024 * 1024;

/** Reads a form, url-encoded or multipart. The app also sends a multipart header with no body. */
export function readForm(request: IncomingMessage): Promise<Pick<Call, 'lists' | 'files'>> {
  // A field may bear any name, also one that every object has.
  const lists: Record<string, string[]> = Object.create(null);
  const files: Upload[] = [];
  const type = request.headers['content-type'] ?? '';
  if (!type.includes('form') || (type.includes('multipart') && !type.includes('boundary='))) {
    request.resume();
    return Promise.resolve({ lists, files });
  }
  return new Promise((resolve, reject) => {
    const form = busboy({
      headers: request.headers,
      defParamCharset: 'utf8',
      limits: { fileSize: LARGEST_UPLOAD, fieldSize: 5 * 1024 * 1024 },
    });
    // A browser ends every line of a form with two signs, where its member has typed one.
    form.on('field', (name, value) => (lists[name] ??= []).push(value.replaceAll('\r\n', '\n')));
    form.on('file', (field, stream, { filename = 'file', mimeType }) => {
      const chunks: Buffer[] = [];
      stream.on('data', (chunk: Buffer) => chunks.push(chunk));
      stream.on('end', () => {
        const data = Buffer.concat(chunks);
        const path = keepUpload(filename, mimeType, data);
        files.push({ field, name: filename, type: mimeType, size: data.length, path });
      });
    });
    form.on('close', () => resolve({ lists, files }));
    form.on('error', reject);
    request.pipe(form);
  });
}
