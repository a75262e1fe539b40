/**
 * Writes the sample songs and the spoken promise into `server/media/audio/`. The files are in the repository.
 * After a change, run this by hand. It needs ffmpeg and flite:
 * `node scripts/media/make-sounds.mts`
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import {
  bass,
  bell,
  drum,
  ffmpeg,
  flute,
  type Instrument,
  keys,
  marimba,
  organ,
  pad,
  pitch,
  pluck,
  shaker,
  Track,
} from './sound.mts';

/**
 * In the melody, | divides the bars, and the first bar sets the length of them all, so the others
 * must hold as many beats.
 */
interface Song {
  tempo: number;
  /** One chord for each bar. */
  chords: string;
  /** Bars of notes with their length in beats. */
  melody: string;
  lead: [instrument: Instrument, volume: number];
  backing: [instrument: Instrument, volume: number];
  /** For each step of a bar the chord's tone that sounds, or "-". */
  figure: string;
  pad?: number;
  drums?: number;
}

const songs: Record<string, Song> = {
  'first-light': {
    tempo: 100,
    chords: 'G C G D Em C Am D G Em D G G',
    melody: `b4 1 d5 1.5 c5 .5 | e5 2 c5 1 | d5 1 b4 1 g4 1 | a4 2 f#4 1 | g4 1 b4 1.5 a4 .5 | g4 1 e4 1 c5 1 | b4 .5 c5 .5 a4 2 |
      a4 1 d5 2 | d5 1.5 e5 .5 d5 1 | b4 1 g4 1 e5 1 | f#4 1 a4 1 c5 1 | b4 .5 a4 .5 g4 2 | g4 3`,
    lead: [flute, 0.3],
    backing: [pluck, 0.5],
    figure: '024324',
  },
  'still-waters': {
    tempo: 68,
    chords: 'Bm G D A Bm G D',
    melody: `f#5 1.5 e5 .5 d5 2 | b4 1 d5 1 g5 2 | f#5 1 e5 .5 d5 .5 a4 2 | c#5 1.5 e5 2.5 | d5 1 c#5 .5 b4 .5 f#4 2 | g4 1 b4 1 d5 1 e5 1 | d5 4`,
    lead: [keys, 0.42],
    backing: [keys, 0.14],
    figure: '0-2-3-2-',
    pad: 0.2,
  },
  'bells-of-the-valley': {
    tempo: 116,
    chords: 'F Dm Bb C F Dm Gm C Bb C F',
    melody: `c5 .5 f5 .5 a5 1 g5 .5 f5 .5 c5 1 | d5 .5 f5 .5 a5 1 f5 1 d5 1 | d5 .5 f5 .5 bb5 1 a5 .5 g5 .5 f5 1 | g5 1.5 e5 .5 c5 2 |
      a5 .5 g5 .5 f5 1 c5 1 a4 1 | d5 1 a5 1 f5 .5 e5 .5 d5 1 | bb5 .5 a5 .5 g5 1 d5 1 g5 1 | e5 1 g5 1 c6 2 |
      bb5 .5 c6 .5 bb5 .5 f5 .5 d5 1 f5 1 | g5 1 e5 .5 f5 .5 g5 1 bb5 1 | a5 1 f5 3`,
    lead: [bell, 0.4],
    backing: [bell, 0.13],
    figure: '03243234',
    pad: 0.1,
  },
  'one-table': {
    tempo: 84,
    chords: 'C F C G Am F G C',
    melody: `g4 .67 a4 .33 c5 1 e5 .67 d5 .33 c5 1 | a4 1 c5 .67 d5 .33 f5 1 e5 1 | e5 .67 g5 .33 e5 1 d5 .67 c5 .33 g4 1 | b4 1 d5 1 d5 .67 e5 .33 d5 1 |
      c5 .67 e5 .33 a5 1 g5 .67 e5 .33 c5 1 | d5 .67 c5 .33 a4 1 f4 1 a4 1 | b4 1 g4 .67 a4 .33 b4 1 d5 1 | c5 4`,
    lead: [organ, 0.2],
    backing: [keys, 0.2],
    figure: '--2--3--2--4',
    pad: 0.1,
    drums: 12,
  },
  'lanterns-home': {
    tempo: 108,
    chords: 'Am F C G Am F C G Am F Am',
    melody: `a4 .75 c5 .75 e5 .5 d5 1 c5 1 | c5 .75 a4 .75 f5 .5 e5 1 c5 1 | e5 .75 g5 .75 e5 .5 d5 .5 c5 .5 g4 1 | d5 .75 b4 .75 d5 .5 g4 2 |
      e5 .5 e5 .25 d5 .25 c5 1 a4 1 e5 1 | f5 .75 e5 .75 c5 .5 a4 2 | g4 .5 c5 .5 e5 1 g5 .75 e5 .75 c5 .5 | d5 1.5 b4 .5 g4 1 b4 1 |
      c5 .75 e5 .75 a5 .5 g5 .5 e5 .5 d5 1 | c5 1 a4 .5 c5 .5 d5 1 e5 1 | a4 4`,
    lead: [marimba, 0.6],
    backing: [pluck, 0.26],
    figure: '0-3-24-3',
    drums: 8,
  },
};

/**
 * Must stand above the calls below, as speak reads it while the module loads; the functions
 * themselves may come later in the module.
 */
const folder = fileURLToPath(new URL('../../server/media/audio/', import.meta.url));

for (const [name, song] of Object.entries(songs))
  play(song).save(join(folder, `${name}.mp3`), '-b:a', '64k');

speak(
  'slt',
  'Every day, I will make a quiet moment to pray. I will give thanks, I will ask for help, and I will remember the people around me.',
  'commitment.mp3',
  ['-b:a', '48k'],
  chordsUnder(12),
);

function play(song: Song): Track {
  // Seconds for one beat: a tempo of 100 gives 0.6.
  const beat = 60 / song.tempo;
  const bars = song.melody.split('|').map((bar) => bar.trim().split(/\s+/));
  const chords = song.chords.split(' ').map(tonesOf);
  // Lengths stand at the odd places. For first-light the first bar gives 1 + 1.5 + .5 = 3 beats,
  // so a bar lasts 3 * 0.6 = 1.8 seconds.
  const barBeats = bars[0].reduce((sum, part, i) => (i % 2 ? sum + Number(part) : sum), 0);
  const barLength = barBeats * beat;
  // The extra 1.2 seconds leave room for the last notes to fade.
  const track = new Track(bars.length * barLength + 1.2);

  bars.forEach((bar, number) => {
    const start = number * barLength;
    const last = number === bars.length - 1;
    const chord = chords[number];
    let at = start;
    for (let i = 0; i < bar.length; i += 2) {
      const length = Number(bar[i + 1]) * beat;
      // The note is asked for 5 percent shorter than its time, while at moves on by the full
      // length to stay on the beat.
      track.add(song.lead[0](pitch(bar[i]), length * 0.95), at, song.lead[1], 0.56);
      at += length;
    }
    // The figure is spread evenly over the bar, however many signs it has: six in 1.8 seconds make
    // steps of 0.3.
    const step = barLength / song.figure.length;
    [...song.figure].forEach((part, i) => {
      // In the last bar the figure stops after the middle, so the piece comes to rest: of six
      // steps, 0 to 3 may sound.
      if (part !== '-' && !(last && i > song.figure.length / 2))
        track.add(
          song.backing[0](chord[Number(part)], step * 2),
          start + i * step,
          song.backing[1],
          i % 2 ? 0.3 : 0.4,
        );
    });
    track.add(bass(chord[0] / 2, barLength * 0.6), start, 0.42);
    // Bars of four beats get a second bass note on the fifth, after 0.625 * 4 = 2.5 beats.
    if (barBeats === 4 && !last)
      track.add(bass(chord[2] / 2, barLength * 0.3), start + barLength * 0.625, 0.26);
    if (song.pad)
      chord
        .slice(0, 4)
        .forEach((frequency, i) =>
          track.add(pad(frequency, barLength * 0.9), start, song.pad!, 0.2 + i * 0.2),
        );
    if (song.drums && !last)
      for (let i = 0; i < song.drums; i++) {
        track.add(shaker(), start + (i * barLength) / song.drums, i % 2 ? 0.09 : 0.15, 0.7);
        // With 12 shaker beats the drum falls on 0 and 6. An odd count would leave just the first.
        if (i % (song.drums / 2) === 0)
          track.add(drum(), start + (i * barLength) / song.drums, 0.4);
      }
  });
  return track.finish();
}

/** The tones of a chord such as Am: root, third, fifth and the first two again, an octave higher. */
function tonesOf(chord: string): number[] {
  // Takes the m away and adds octave 3: Bb becomes bb3, Am becomes a3.
  const root = pitch(`${chord.replace('m', '').toLowerCase()}3`);
  // A semitone multiplies the frequency by 2 ** (1 / 12). From a root of 220, a minor chord gives
  // about 220, 262, 330, 440 and 523.
  return [0, chord.endsWith('m') ? 3 : 4, 7, 12, chord.endsWith('m') ? 15 : 16].map(
    (step) => root * 2 ** (step / 12),
  );
}

/**
 * The length given here also decides the length of the spoken recording, as speak ends with the
 * music. Twelve seconds make three chords of 4 seconds, held for 3.8.
 */
function chordsUnder(seconds: number): Track {
  const track = new Track(seconds);
  ['D', 'G', 'D'].forEach((chord, i) =>
    tonesOf(chord).forEach((frequency, j) =>
      track.add(pad(frequency, seconds / 3 - 0.2), (i * seconds) / 3, 0.2, j / 4),
    ),
  );
  return track.finish(0.035);
}

function speak(voice: string, text: string, file: string, options: string[], music: Track) {
  const work = mkdtempSync(join(tmpdir(), 'speech-'));
  const [speech, under] = ['speech.wav', 'music.wav'].map((name) => join(work, name));
  execFileSync('flite', [
    '-voice',
    voice,
    '--setf',
    'duration_stretch=1.12',
    '-t',
    text,
    '-o',
    speech,
  ]);
  // loudnorm may work at a higher sample rate, so aresample comes after it.
  const soften = 'highpass=f=110,lowpass=f=6500,loudnorm=I=-18:TP=-2,aresample=32000';
  music.save(under);
  // The voice starts after 700 milliseconds. apad adds endless silence behind it, so the shortest
  // input is the music, and a longer speech would be cut there. normalize=0 keeps amix from
  // lowering both volumes.
  ffmpeg([
    '-i',
    speech,
    '-i',
    under,
    '-filter_complex',
    `[0]${soften},adelay=700,apad[voice];[voice][1]amix=duration=shortest:normalize=0`,
    ...options,
    join(folder, file),
  ]);
  rmSync(work, { recursive: true });
}
