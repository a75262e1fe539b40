import type { FilePart } from './files';

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  const content = await (await fetch(file.uri)).blob();
  form.append(name, content.slice(0, content.size, file.type), file.name);
}
