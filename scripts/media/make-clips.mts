/**
 * Writes the videos of the sample films and talents into `server/media/video/`. In each of them, the camera
 * moves slowly over the film's picture. The files are in the repository. After a change, run this by hand.
 * It needs ffmpeg: `node scripts/media/make-clips.mts`
 */
import { mkdirSync, rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { CLIP_SECONDS, clipOfFilm, clipOfTalent, filmNames } from '../../server/media/index.ts';
import { talentTexts } from '../../server/talent/texts.ts';
import { drawnFilm } from './films.mts';
import {
  bass,
  ffmpeg,
  flute,
  type Instrument,
  keys,
  marimba,
  pad,
  pitch,
  pluck,
  Track,
} from './sound.mts';
import { drawnTalent } from './talents.mts';

const FRAMES_PER_SECOND = 20;
const FRAMES = CLIP_SECONDS * FRAMES_PER_SECOND;

const server = fileURLToPath(new URL('../../server/', import.meta.url));
const soundFile = `${server}media/video/clip.wav`;

/** Four bars of chords, and a melody with two notes for each of them. */
function tune(instrument: Instrument, chords: string[], melody: string): Track {
  const track = new Track(CLIP_SECONDS);
  const bar = CLIP_SECONDS / chords.length;
  chords.forEach((chord, i) => {
    const notes = chord.split(' ').map(pitch);
    track.add(bass(notes[0], bar), i * bar, 0.25);
    notes.forEach((note, j) => track.add(pad(note, bar), i * bar, 0.2, j / 3 + 0.15));
  });
  melody
    .split(' ')
    .forEach((note, i) => track.add(instrument(pitch(note), bar / 2), (i * bar) / 2, 0.22, 0.6));
  return track.finish(0.1);
}

const tunes = [
  tune(keys, ['c3 e3 g3', 'a2 e3 c4', 'f2 c3 a3', 'g2 d3 b3'], 'e4 g4 c5 b4 a4 f4 d4 g4'),
  tune(pluck, ['d3 a3 f#4', 'g2 d3 b3', 'a2 e3 c#4', 'd3 a3 f#4'], 'f#4 a4 d5 b4 c#5 e5 d5 a4'),
  tune(flute, ['a2 e3 c4', 'f2 c3 a3', 'c3 g3 e4', 'g2 d3 b3'], 'a4 c5 a4 f4 e4 g4 b4 d5'),
  tune(
    marimba,
    ['e3 b3 g#4', 'a2 e3 c#4', 'b2 f#3 d#4', 'e3 b3 g#4'],
    'b4 e5 c#5 a4 f#4 b4 g#4 e4',
  ),
];

/** The horizontal positions of the camera, in the terms of ffmpeg's `zoompan` filter. */
const ways = [
  'iw-iw/zoom',
  '0',
  `(iw-iw/zoom)*on/${FRAMES}`,
  `(iw-iw/zoom)*(1-on/${FRAMES})`,
  '(iw-iw/zoom)/2',
];

let made = 0;

async function makeClip(drawing: string, file: string) {
  const way = ways[made % ways.length];
  tunes[made % tunes.length].save(soundFile);
  made += 1;
  // Much larger than the video, as the camera moves in whole pixels of this picture.
  const picture = await sharp(Buffer.from(drawing), { density: 288 }).resize(3840).png().toBuffer();
  ffmpeg(
    [
      ...['-i', 'pipe:0', '-i', soundFile],
      '-vf',
      `zoompan=z=1.06+0.16*on/${FRAMES}:x=${way}:y=(ih-ih/zoom)*0.6:d=${FRAMES}:s=640x360:fps=${FRAMES_PER_SECOND}`,
      ...['-c:v', 'libx264', '-profile:v', 'baseline', '-pix_fmt', 'yuv420p'],
      ...['-preset', 'veryslow', '-crf', '28', '-g', '80'],
      ...['-c:a', 'aac', '-b:a', '48k', '-shortest', '-movflags', '+faststart'],
      `${server}${file}`,
    ],
    picture,
  );
}

for (const folder of ['films', 'talents']) {
  mkdirSync(`${server}media/video/${folder}`, { recursive: true });
}
for (const name of filmNames) {
  if (name !== 'new') await makeClip(drawnFilm(name), clipOfFilm(name));
}
for (const { type, picture } of talentTexts) {
  // Singers have songs instead.
  if (type !== '1') await makeClip(drawnTalent(picture), clipOfTalent(picture));
}
rmSync(soundFile);
