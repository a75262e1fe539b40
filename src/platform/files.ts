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

/**
 * Lets go of a file that was picked or made for the app. A phone deletes such files when the login ends.
 */
export function releaseFile(_uri: string) {}

/** Deletes a file that was picked or made for the app. */
export async function deleteFile(uri: string): Promise<void> {
  const { File } = await import('expo-file-system');
  const file = new File(uri);
  if (file.exists) file.delete();
}

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  // A phone's network layer takes such a record for a file, and reads it while it sends.
  form.append(name, file as unknown as Blob);
}
