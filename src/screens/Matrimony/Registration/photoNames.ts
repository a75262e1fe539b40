import type { Id } from '@/core/records/shape';
import type { FilePart } from '@/platform/files';

const momentOf = ({ name }: FilePart) => Number.parseInt(name, 10);

/**
 * Photos as the server files them: by the millisecond in which they were added and the member's id. Several
 * are added at once, and each gets a moment of its own.
 */
export function withNames(photos: FilePart[], before: FilePart[], memberId: Id): FilePart[] {
  let latest = Math.max(0, ...before.map(momentOf));
  return photos.map((photo) => {
    if (before.includes(photo)) return photo;
    latest = Math.max(Date.now(), latest + 1);
    return { uri: photo.uri, type: 'image/jpeg', name: `${latest}_${memberId}` };
  });
}
