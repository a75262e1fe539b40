/*
 * Draws a view into a JPEG blob behind an object address, and saves pictures by clicking a
 * temporary download link.
 */
import type { HostInstance } from 'react-native';

import { contentOf } from './files.web';

export async function maySavePictures(): Promise<boolean> {
  return true;
}

export async function takePicture(view: HostInstance): Promise<string> {
  const { domToBlob } = await import('modern-screenshot');
  const element = view as unknown as HTMLElement;
  const options = { type: 'image/jpeg', quality: 1, scale: 2, backgroundColor: '#fff' };
  return URL.createObjectURL(await domToBlob(element, options));
}

/** Downloads the picture. */
export async function savePicture(address: string, name?: string): Promise<string> {
  const content = await contentOf(address);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  // Without a name, `/a/b.jpg?x=1` gives `b.jpg`, and a path that ends in a slash gives `picture`.
  link.download = name ?? (new URL(address, location.href).pathname.split('/').pop() || 'picture');
  link.click();
  // The browser may read the address only after `click` has returned.
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  return link.download;
}
