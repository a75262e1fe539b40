import type { FilePart } from './files';

/** It goes with the page for which it was picked. */
export const isFileThere = (uri: string) =>
  fetch(uri).then(
    () => true,
    () => false,
  );

/** A browser keeps what such an address leads to until it is told. */
export const releaseFile = (uri: string) => URL.revokeObjectURL(uri);

export const deleteFile = async (uri: string) => releaseFile(uri);

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  const content = await (await fetch(file.uri)).blob();
  form.append(name, content.slice(0, content.size, file.type), file.name);
}
