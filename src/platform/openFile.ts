/** A file that is read part by part, and so needn't fit into memory. */
export interface OpenFile {
  /** In bytes. */
  size: number;
  /** So many of its bytes, from this position on, as Base64. */
  read: (position: number, length: number) => Promise<string>;
}

export async function openFile(uri: string): Promise<OpenFile> {
  const [{ File }, { readAsStringAsync }] = await Promise.all([
    import('expo-file-system'),
    // What has taken its place reads a file as a whole.
    import('expo-file-system/legacy'),
  ]);
  return {
    size: new File(uri).size,
    read: (position, length) => readAsStringAsync(uri, { encoding: 'base64', position, length }),
  };
}
