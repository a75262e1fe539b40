import type { FilePart } from './files';

/** A browser keeps what such an address leads to until it is told. */
export const releaseFile = (uri: string) => URL.revokeObjectURL(uri);

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  const content = await (await fetch(file.uri)).blob();
  form.append(name, content.slice(0, content.size, file.type), file.name);
}
