import { uniqueMoment } from '@/core/text/time';
import type { FilePart } from '@/platform/files/files';

/** Gives a picture a unique name, as the server may store all of them in one folder. */
export const numbered = ({ uri, type }: FilePart): FilePart => ({
  uri,
  type,
  name: `filename${uniqueMoment()}.jpg`,
});
