import { posterOf } from '@/components/media/posterOf';
import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import type { FeedPost, PostFile } from '@/core/records/posts';

export const isVideo = ({ file_type }: PostFile) => file_type === 'mp4' || file_type === 'avi';
export const isAudio = ({ file_type }: PostFile) => file_type === 'mp3';

const artworks: PictureSource[] = [
  Pictures.musicimage1,
  Pictures.musicimage2,
  Pictures.musicimage3,
  Pictures.musicimage4,
  Pictures.musicimage5,
  Pictures.musicimage6,
  Pictures.musicimage7,
];

/** The picture for a sound. It follows from the path, so that a sound always has the same one. */
export const artworkOf = (path: string) =>
  artworks[[...path].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % artworks.length];

/** The picture of a post's first file, or its author's. */
export function thumbnailOf({ files, profile_image }: Pick<FeedPost, 'files' | 'profile_image'>) {
  const file = files?.[0];
  if (!file) return profile_image;
  if (isAudio(file)) return artworkOf(file.image);
  if (isVideo(file)) return posterOf(file.image);
  return file.thumbnail || file.image;
}
