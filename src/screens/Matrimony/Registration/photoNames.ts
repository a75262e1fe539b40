import type { Id } from '@/core/records/shape';
import { uniqueMoment } from '@/core/text/time';
import type { FilePart } from '@/platform/files/files';

/**
 * Names photos as the server expects it: by the current time in milliseconds and the member's id. Photos that
 * are in `before` keep their names.
 */
export const withNames = (photos: FilePart[], before: FilePart[], memberId: Id): FilePart[] =>
  photos.map((photo) =>
    before.includes(photo)
      ? photo
      : { uri: photo.uri, type: 'image/jpeg', name: `${uniqueMoment()}_${memberId}` },
  );
