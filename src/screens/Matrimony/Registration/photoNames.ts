import type { Id } from '@/core/records/shape';
import { uniqueMoment } from '@/core/text/time';
import type { FilePart } from '@/platform/files';

/** Photos as the server files them: by when they were added, in milliseconds, and the member's id. */
export const withNames = (photos: FilePart[], before: FilePart[], memberId: Id): FilePart[] =>
  photos.map((photo) =>
    before.includes(photo)
      ? photo
      : { uri: photo.uri, type: 'image/jpeg', name: `${uniqueMoment()}_${memberId}` },
  );
