import { uploadAt } from './uploads.ts';

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** The length of a film or a song as records tell it; "" where it isn't known. */
export function lengthText(seconds: number): string {
  if (!seconds) return '';
  const minutes = Math.floor(seconds / 60);
  return [Math.floor(minutes / 60), twoDigits(minutes % 60), twoDigits(seconds % 60)].join(':');
}

/** Records name a file's folder and the file apart. */
export const splitPath = (path: string) => {
  const name = path.lastIndexOf('/') + 1;
  return [path.slice(0, name), path.slice(name)];
};

/** The picture that belongs to a video which a member has sent, if there is one. */
export function stillOf(source: string): string | undefined {
  const still = source.replace(/_q_low\.\w+$/, '.png');
  return uploadAt(still) && still;
}
