/** A file to send: where it lies, its media type and its name. */
export interface FilePart {
  uri: string;
  type: string;
  name: string;
}

/** Whether a file that was picked earlier is still where it was. */
export async function isFileThere(uri: string): Promise<boolean> {
  const { File } = await import('expo-file-system');
  return new File(uri).exists;
}

/** Lets go of a file that was picked or made for the app. A phone clears them away with the login. */
export function releaseFile(_uri: string) {}

/** Deletes a file that was picked or made for somebody who has left. */
export async function deleteFile(uri: string): Promise<void> {
  const { File } = await import('expo-file-system');
  const file = new File(uri);
  if (file.exists) file.delete();
}

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  // The phone's network layer reads the file itself as it sends; the web's types don't know that.
  form.append(name, file as unknown as Blob);
}
