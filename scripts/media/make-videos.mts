/**
 * Writes the sample videos and their preview pictures into `server/media/video/`. The files are in the
 * repository. After a change, run this by hand. It needs ffmpeg:
 * `node scripts/media/make-videos.mts`
 */
import { rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { birds, ground, rolling, shimmer, sky, stars, streaks, sun, water } from './nature.mts';
import { sunrise } from './scenes/hills.mts';
import { at, disc, faint, glow, oval, picture, turned } from './shapes.mts';
import { bass, bell, ffmpeg, flute, keys, pad, pitch, surf, Track } from './sound.mts';
import { boat } from './things.mts';

const framesPerSecond = 20;
const folder = fileURLToPath(new URL('../../server/media/video/', import.meta.url));

interface Film {
  width: number;
  height: number;
  seconds: number;
  /** The pieces of the picture when `part` of the film, from 0 to 1, is over. */
  draw: (part: number) => string[];
  sound: Track;
}

const morning: Film = {
  width: 360,
  height: 640,
  seconds: 7,
  draw: (part) => {
    // Eases in and out: part 0 gives 0, 0.25 gives about 0.15, 0.5 gives 0.5 and 1 gives 1.
    const risen = (1 - Math.cos(part * Math.PI)) / 2;
    return sunrise(360, 640, 0.7 - risen * 0.34, part * 90, 1 - risen);
  },
  sound: music(7, ['g3 b3 d4', 'c4 e4 g4', 'd4 f#4 a4', 'g3 b3 d4'], (track) =>
    ['d5', 'g5', 'b5', 'a5', 'e5', 'g5', 'd6'].forEach((note, i) =>
      track.add(i % 2 ? flute(pitch(note), 0.7) : bell(pitch(note), 1), i * 0.85 + 0.2, 0.16, 0.6),
    ),
  ),
};

const eveningSea: Film = {
  width: 640,
  height: 360,
  seconds: 6,
  draw: (part) => {
    // One full circle over the film. Movements below use whole multiples of it, so the last frame
    // leads back to the first without a jump.
    const turn = part * 2 * Math.PI;
    // The pieces are drawn anew for each frame. Their seeds stay fixed, so that stars and land
    // keep their places as long as chance repeats its numbers for a seed.
    return [
      sky(640, 200, '#2c2f63', '#8a4f7d', '#f0906a', '#ffd493'),
      faint(0.7 + 0.3 * Math.sin(turn * 2), stars(640, 70, 26, 5)),
      sun(430, 176, 36, '#ffedbe', '#ffd58a'),
      streaks(640, 50, 80, '#ffc08a55', 8),
      birds(150 + Math.sin(turn) * 16, 84 + Math.cos(turn) * 5, 0.6, '#4a2f58'),
      ground(640, 200, rolling(640, 190, 16, 6), '#6a3f6b'),
      water(640, 196, 164, ['#e08a6c', '#7a4a7a', '#2b2a58'], '#ffd9a4', 5, turn),
      shimmer(430, 196, 140, 130, '#ffeec4', turn),
      at(
        210,
        286 + Math.sin(turn) * 5,
        1.05,
        turned(
          Math.sin(turn + 1) * 3.5,
          oval(0, 18, 84, 6, '#1f1c4455'),
          boat('#2a2450', '#f2b45c', '#fbe9cc'),
          glow(66, -44, 34, '#ffd27a'),
          disc(66, -44, 5, '#fff2c4'),
        ),
      ),
    ];
  },
  sound: music(6, ['d3 a3 f#4', 'b2 f#3 d4', 'd3 a3 f#4'], (track) => {
    track.add(surf(6), 0, 1.1);
    ['a4', 'd5', 'f#5', 'e5', 'b4'].forEach((note, i) =>
      track.add(keys(pitch(note), 1.1), i * 1.1 + 0.2, 0.22, 0.4),
    );
  }),
};

// The films are made one after the other, as the raw frames of a film are in memory together:
// evening-sea has 120 of 640 * 360 * 3 bytes, about 83 MB.
await film('morning', morning);
await film('evening-sea', eveningSea);

/**
 * Lays equal chords under a melody: four in 7 seconds last 1.75 each. The melody callback must add
 * its notes before finish is called.
 */
function music(seconds: number, chords: string[], melody: (track: Track) => void): Track {
  const track = new Track(seconds);
  const length = seconds / chords.length;
  chords.forEach((chord, i) => {
    const notes = chord.split(' ').map(pitch);
    notes.forEach((frequency, j) =>
      track.add(pad(frequency, length), i * length, 0.2, j / 3 + 0.15),
    );
    track.add(bass(notes[0] / 2, length), i * length, 0.25);
  });
  melody(track);
  return track.finish(0.1);
}

async function film(name: string, { width, height, seconds, draw, sound }: Film) {
  // flatten removes the transparency, so raw gives three bytes for a pixel, as the rgb24 input of
  // ffmpeg expects. With a fourth byte the frames would be read out of step.
  const still = (part: number) =>
    sharp(Buffer.from(picture(width, height, ...draw(part)))).flatten();
  const count = seconds * framesPerSecond;
  // Promise.all keeps the order of the frames, whichever is ready first. i / count stays below 1,
  // so a looping film doesn't show its first picture twice.
  const frames = await Promise.all(
    Array.from({ length: count }, (_, i) =>
      still(i / count)
        .raw()
        .toBuffer(),
    ),
  );
  const music = `${folder}${name}.wav`;
  sound.save(music);
  ffmpeg(
    [
      '-f',
      'rawvideo',
      '-pix_fmt',
      'rgb24',
      '-s',
      `${width}x${height}`,
      '-r',
      String(framesPerSecond),
      '-i',
      'pipe:0',
      '-i',
      music,
      '-c:v',
      'libx264',
      '-profile:v',
      'baseline',
      '-pix_fmt',
      'yuv420p',
      '-preset',
      'veryslow',
      '-crf',
      '24',
      '-g',
      '40',
      '-c:a',
      'aac',
      '-b:a',
      '56k',
      '-shortest',
      '-movflags',
      '+faststart',
      `${folder}${name}_q_low.mp4`,
    ],
    Buffer.concat(frames),
  );
  // The sound file is needed just until ffmpeg has read it.
  rmSync(music);
  // The preview is the first frame, so it fits the start of the video.
  writeFileSync(
    `${folder}${name}.png`,
    await still(0).png({ palette: true, colours: 96, effort: 10 }).toBuffer(),
  );
}
