import { pictureAddress } from '@/components/picture/Picture';
import { ApiList } from '@/core/connection/ApiList';
import { shareWithPicture } from '@/core/data/shareWithPicture';
import type { MusicPlaylist, MusicTrack } from '@/core/records/music';

const coverOf = ({ name, image }: MusicTrack | MusicPlaylist) => ({
  title: name,
  address: image && pictureAddress(image),
});

/** Shares a song with its cover. By default the text is the address of the song. */
export const shareSong = (song: MusicTrack, message = ApiList.BASE_URL + song.path) =>
  shareWithPicture({ ...coverOf(song), message, subject: 'Share Songs' });

export const sharePlaylist = (playlist: MusicPlaylist) =>
  shareWithPicture({ ...coverOf(playlist), message: playlist.name, subject: 'Share Playlist' });
