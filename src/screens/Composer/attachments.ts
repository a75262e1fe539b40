import { pictureAddress } from '@/components/picture/Picture';
import type { PostFile } from '@/core/records/posts';
import type { FilePart } from '@/platform/files/files';
import { isAudio, isVideo } from '@/shared/posts/media';

/** A file of a post that is being written: one that the server has, or one that was picked for it. */
export interface Attachment {
  /** The server's id of the file, or the address of one that was picked. */
  key: string;
  kind: 'picture' | 'video' | 'sound';
  /** The address of the file, for the player. */
  address: string;
  /** The picture that is shown. A picked video has none until its first frame has been read. */
  picture?: string;
  /** The file to upload with the post. Missing if the server has it already. */
  part?: FilePart;
  /** True while the server is removing the file. */
  leaving?: boolean;
}

const kindOf = (file: PostFile) => {
  if (isAudio(file)) return 'sound';
  return isVideo(file) || file.file_type === 'mkv' ? 'video' : 'picture';
};

export function ofServer(file: PostFile): Attachment {
  const address = pictureAddress(file.image);
  return { key: String(file.id), kind: kindOf(file), address, picture: file.image };
}

/** Pictures that were picked together. They are sent as numbered JPEG files. */
export const ofPictures = (files: FilePart[]): Attachment[] =>
  files.map(({ uri }, place) => ({
    key: uri,
    kind: 'picture',
    address: uri,
    picture: uri,
    part: { uri, type: 'image/jpeg', name: `filename${place}.jpg` },
  }));

export const ofMedia = (kind: 'video' | 'sound', { uri, type, name }: FilePart): Attachment => ({
  key: uri,
  kind,
  address: uri,
  part: { uri, type, name },
});
