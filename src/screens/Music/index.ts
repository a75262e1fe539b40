// An artist's songs open within the music home, so their own route only leads there.
export { MusicMain as ArtistAllTrack, MusicMain } from './MusicMain';
