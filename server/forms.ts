import busboy from 'busboy';
import type { IncomingMessage } from 'node:http';

import type { Call, Upload } from './frame.ts';
import { keepUpload } from './uploads.ts';

const MEGABYTE = 1024 * 1024;
/** A file or a text that reaches its limit is refused. A file of exactly 200 MB still fits. */
const LIMITS = { fileSize: 200 * MEGABYTE + 1, fieldSize: 5 * MEGABYTE };

/** A file as it comes in. It is stored once the whole form has come. */
type Part = Omit<Upload, 'path' | 'size'> & { chunks: Buffer[] };

function keep({ chunks, ...part }: Part): Upload {
  const data = Buffer.concat(chunks);
  return { ...part, size: data.length, path: keepUpload(part.name, part.type, data) };
}

/**
 * Reads a form, url-encoded or multipart, or says why it can't be accepted. A multipart request without a
 * boundary has no body, and gives no fields.
 */
export function readForm(
  request: IncomingMessage,
): Promise<Pick<Call, 'lists' | 'files'> | { fault: string }> {
  // Without a prototype, as a field could be called "toString", for example.
  const lists: Record<string, string[]> = Object.create(null);
  const type = request.headers['content-type'] ?? '';
  if (!type.includes('form') || (type.includes('multipart') && !type.includes('boundary='))) {
    request.resume();
    return Promise.resolve({ lists, files: [] });
  }
  return new Promise((resolve) => {
    const files: Part[] = [];
    let fault = '';
    const form = busboy({ headers: request.headers, defParamCharset: 'utf8', limits: LIMITS });
    form.on('field', (name, value, { valueTruncated }) => {
      if (valueTruncated) fault = 'This text is too long.';
      // Browsers send each line break as "\r\n".
      (lists[name] ??= []).push(value.replaceAll('\r\n', '\n'));
    });
    form.on('file', (field, stream, { filename: name = 'file', mimeType }) => {
      const chunks: Buffer[] = [];
      files.push({ field, name, type: mimeType, chunks });
      stream.on('data', (chunk: Buffer) => chunks.push(chunk));
      stream.on('limit', () => (fault = 'This file is larger than 200 MB.'));
      // The form reports the same error. Without a listener here, it would end the server.
      stream.on('error', () => undefined);
    });
    form.on('close', () => resolve(fault ? { fault } : { lists, files: files.map(keep) }));
    form.on('error', () => {
      // Only a request that was read to its end can be answered.
      request.resume();
      resolve({ fault: 'This form did not arrive completely. Please send it again.' });
    });
    request.pipe(form);
  });
}
