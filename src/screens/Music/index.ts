// The songs of an artist open within the music home, which is all that their own route leads to.
export { MusicMain as ArtistAllTrack, MusicMain } from './MusicMain';
