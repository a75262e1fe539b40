import { pictureAddress } from '@/components/picture/Picture';
import { ApiList } from '@/core/connection/ApiList';
import { shareWithPicture } from '@/core/data/shareWithPicture';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';

const coverOf = ({ name, image }: MusicTrack | MusicPlaylist) => ({
  title: name,
  address: image && pictureAddress(image),
});

/** Shares the address of the sound, unless another message is given. */
export const shareSong = (song: MusicTrack, message = ApiList.BASE_URL + song.path) =>
  shareWithPicture({ ...coverOf(song), message, subject: 'Share Songs' });

export const sharePlaylist = (playlist: MusicPlaylist) =>
  shareWithPicture({ ...coverOf(playlist), message: playlist.name, subject: 'Share Playlist' });
