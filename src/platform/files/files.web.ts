import type { FilePart } from './files';

/**
 * Files that were picked or made, by their addresses. With `fetch`, the browser would copy the whole file.
 */
const files = new Map<string, Blob>();

export function addressOf(file: Blob): string {
  const uri = URL.createObjectURL(file);
  files.set(uri, file);
  return uri;
}

export async function contentOf(uri: string): Promise<Blob> {
  const known = files.get(uri);
  if (known) return known;
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`${uri}: ${answer.status}`);
  return answer.blob();
}

/** A picked file is gone once its page has been closed. */
export const isFileThere = (uri: string) =>
  fetch(uri).then(
    () => true,
    () => false,
  );

/** A browser keeps the file in memory until its address is revoked. */
export function releaseFile(uri: string) {
  files.delete(uri);
  URL.revokeObjectURL(uri);
}

export const deleteFile = async (uri: string) => releaseFile(uri);

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  const content = await contentOf(file.uri);
  form.append(name, content.slice(0, content.size, file.type), file.name);
}
