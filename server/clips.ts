import { uploadAt } from './uploads.ts';

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** The length of a video or a song as hours, minutes and seconds; "" if it isn't known. */
export function lengthText(seconds: number): string {
  if (!seconds) return '';
  const minutes = Math.floor(seconds / 60);
  return [Math.floor(minutes / 60), twoDigits(minutes % 60), twoDigits(seconds % 60)].join(':');
}

/** Splits a path into the folder and the name of the file. */
export const splitPath = (path: string) => {
  const name = path.lastIndexOf('/') + 1;
  return [path.slice(0, name), path.slice(name)];
};

/** The path of the picture that belongs to an uploaded video, if there is one. */
export function stillOf(source: string): string | undefined {
  const still = source.replace(/_q_low\.\w+$/, '.png');
  return still !== source && uploadAt(still) ? still : undefined;
}
