import busboy from 'busboy';
import type { IncomingMessage } from 'node:http';

import type { Call, Upload } from './frame.ts';
import { keepUpload } from './uploads.ts';

const LARGEST_UPLOAD = 200 * 1024 * 1024;

/**
 * Reads a form, url-encoded or multipart. A multipart request without a boundary has no body, and gives no
 * fields.
 */
export function readForm(request: IncomingMessage): Promise<Pick<Call, 'lists' | 'files'>> {
  // Without a prototype, as a field could be called "toString", for example.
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
    // Browsers send each line break as "\r\n".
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
