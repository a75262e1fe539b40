/** A file that is read in parts, so that a large one doesn't fill the memory. */
export interface OpenFile {
  /** In bytes. */
  size: number;
  /** Reads `length` bytes from `position` on, and returns them as Base64. */
  read: (position: number, length: number) => Promise<string>;
}

export async function openFile(uri: string): Promise<OpenFile> {
  const [{ File }, { readAsStringAsync }] = await Promise.all([
    import('expo-file-system'),
    // The newer functions return bytes. Converting these to Base64 in JavaScript would be slow.
    import('expo-file-system/legacy'),
  ]);
  return {
    size: new File(uri).size,
    read: (position, length) => readAsStringAsync(uri, { encoding: 'base64', position, length }),
  };
}
