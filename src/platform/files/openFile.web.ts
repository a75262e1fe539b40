/*
 * Reads parts of a file as Base64 from one blob, which `contentOf` gives when the file is opened.
 * Each read encodes just its own slice.
 */
import { contentOf } from './files.web';
import type { OpenFile } from './openFile';

export async function openFile(uri: string): Promise<OpenFile> {
  const file = await contentOf(uri);
  return {
    size: file.size,
    // Past the end, `slice` returns less: of 10 bytes, a read of 4 from 8 gives two.
    read: (position, length) => base64Of(file.slice(position, position + length)),
  };
}

async function base64Of(part: Blob): Promise<string> {
  // Browsers older than 2025 need another way, which takes more memory.
  if (!('toBase64' in Uint8Array.prototype)) return viaAddress(part);
  return new Uint8Array(await part.arrayBuffer()).toBase64();
}

const viaAddress = (part: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      const address = String(reader.result);
      resolve(address.slice(address.indexOf(',') + 1));
    };
    reader.onerror = () => reject(reader.error!);
    reader.readAsDataURL(part);
  });
