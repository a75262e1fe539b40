/** Files that members sent, kept in memory and served like any other picture. */
const files = new Map<string, { type: string; data: Buffer }>();
let count = 0;

export function keepUpload(name: string, type: string, data: Buffer): string {
  const ending = /\.[a-z0-9]{1,5}$/i.exec(name)?.[0] ?? '';
  const path = `uploads/${++count}${ending.toLowerCase()}`;
  files.set(path, { type, data });
  return path;
}

export const uploadAt = (path: string) => files.get(path);
export const forgetUploads = () => files.clear();
