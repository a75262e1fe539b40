import type { FilePart } from './files';

/** What was picked, by its address: a browser copies a file that is fetched from there. */
const picked = new Map<string, Blob>();

export function addressOf(file: Blob): string {
  const uri = URL.createObjectURL(file);
  picked.set(uri, file);
  return uri;
}

export const contentOf = async (uri: string) => picked.get(uri) ?? (await fetch(uri)).blob();

/** It goes with the page for which it was picked. */
export const isFileThere = (uri: string) =>
  fetch(uri).then(
    () => true,
    () => false,
  );

/** A browser keeps what such an address leads to until it is told. */
export function releaseFile(uri: string) {
  picked.delete(uri);
  URL.revokeObjectURL(uri);
}

export const deleteFile = async (uri: string) => releaseFile(uri);

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  const content = await contentOf(file.uri);
  form.append(name, content.slice(0, content.size, file.type), file.name);
}
