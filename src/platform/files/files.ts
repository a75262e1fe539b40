/** A file to send: its address, media type and name. */
export interface FilePart {
  uri: string;
  type: string;
  name: string;
}

/** Whether a file that was picked earlier still exists. */
export async function isFileThere(uri: string): Promise<boolean> {
  const { File } = await import('expo-file-system');
  return new File(uri).exists;
}

/**
 * Releases a file that was picked or made for the app. Does nothing on phones, which delete these files when
 * the login ends.
 */
export function releaseFile(_uri: string) {}

/** Deletes a file that was picked or made for the app. */
export async function deleteFile(uri: string): Promise<void> {
  const { File } = await import('expo-file-system');
  const file = new File(uri);
  if (file.exists) file.delete();
}

export async function appendFile(form: FormData, name: string, file: FilePart): Promise<void> {
  // React Native accepts this object in place of a Blob, and reads the file while it is sent.
  form.append(name, file as unknown as Blob);
}
