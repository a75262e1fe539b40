// The songs of an artist are a layer above the music home, so this route opens only the home.
export { MusicMain as ArtistAllTrack, MusicMain } from './MusicMain';
