import { pictureAddress } from '@/components/picture/Picture';
import { ApiList } from '@/core/connection/ApiList';
import { onShare } from '@/core/data/shareLinks';
import { offerPicture } from '@/core/device/pictures';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';
import { maySavePictures } from '@/platform/pictures';

interface Shared {
  name: string;
  image: string;
  message: string;
  subject: string;
}

/** Offers a text to other apps, with the cover where there is one. */
async function share({ name: title, image, message, subject }: Shared) {
  if (!image) return onShare(message);
  if (!(await maySavePictures().catch(() => false))) return;
  await offerPicture({ address: pictureAddress(image), title, message, subject });
}

/** A friend gets the sound unless the song is to be shared by another address. */
export const shareSong = ({ name, image, path }: MusicTrack, message = ApiList.BASE_URL + path) =>
  void share({ name, image, message, subject: 'Share Songs' });

export const sharePlaylist = ({ name, image }: MusicPlaylist) =>
  void share({ name, image, message: name, subject: 'Share Playlist' });
