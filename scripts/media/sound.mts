/** A small synthesiser. An instrument returns the samples of one tone, and a `Track` mixes the tones. */
import { spawnSync } from 'node:child_process';
import { chance } from './shapes.mts';

export const rate = 32000;

export type Instrument = (frequency: number, seconds: number) => Float32Array;

export class Track {
  readonly left: Float32Array;
  readonly right: Float32Array;

  constructor(seconds: number) {
    this.left = new Float32Array(Math.ceil(seconds * rate));
    this.right = new Float32Array(this.left.length);
  }

  /** `side` goes from 0, all left, to 1, all right. */
  add(tone: Float32Array, start: number, volume: number, side = 0.5) {
    const first = Math.round(start * rate);
    const count = Math.min(tone.length, this.left.length - first);
    for (let i = 0; i < count; i++) {
      this.left[first + i] += tone[i] * volume * Math.sqrt(1 - side);
      this.right[first + i] += tone[i] * volume * Math.sqrt(side);
    }
  }

  /** Puts the music in a room, brings it to an even loudness and fades its end. */
  finish(loudness = 0.13, room = 0.22): this {
    echo(this.left, [0.0297, 0.0371, 0.0411, 0.0437], room);
    echo(this.right, [0.0307, 0.0359, 0.0419, 0.0443], room);
    const power = this.left.reduce((sum, value) => sum + value * value, 0) / this.left.length;
    const gain = loudness / Math.sqrt(power);
    for (const side of [this.left, this.right])
      side.forEach((value, i) => {
        const fade = Math.min(1, (side.length - i) / rate / 1.5);
        side[i] = 0.85 * Math.tanh((value * gain * fade) / 0.85);
      });
    return this;
  }

  /** Hands the sound to ffmpeg, which writes the file in the way the options say. */
  save(file: string, ...options: string[]) {
    const frames = new Float32Array(this.left.length * 2);
    this.left.forEach((value, i) => frames.set([value, this.right[i]], i * 2));
    ffmpeg(
      ['-f', 'f32le', '-ar', String(rate), '-ac', '2', '-i', 'pipe:0', ...options, file],
      Buffer.from(frames.buffer),
    );
  }
}

export function ffmpeg(options: string[], input?: Buffer) {
  const run = spawnSync(
    'ffmpeg',
    ['-y', '-v', 'error', ...options.slice(0, -1), '-fflags', '+bitexact', options.at(-1)!],
    { input, maxBuffer: 2 ** 28 },
  );
  if (run.status !== 0) throw new Error(`ffmpeg: ${run.stderr}`);
  return run.stdout;
}

function echo(side: Float32Array, delays: number[], amount: number) {
  const wet = new Float32Array(side.length);
  for (const delay of delays) {
    const back = Math.round(delay * rate);
    const line = Float32Array.from(side);
    let soft = 0;
    for (let i = back; i < line.length; i++) {
      soft = soft * 0.45 + line[i - back] * 0.55;
      line[i] += soft * 0.8;
      wet[i] += line[i] - side[i];
    }
  }
  side.forEach((value, i) => (side[i] = value + (wet[i] * amount) / delays.length));
}

/** The frequency of a note such as a4, f#5 or bb3. */
export function pitch(note: string): number {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d)$/.exec(note)!;
  const step =
    { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }[letter]! +
    (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
  return 440 * 2 ** ((step - 9) / 12 + Number(octave) - 4);
}

const tone = (seconds: number, wave: (t: number) => number) =>
  Float32Array.from({ length: Math.round(seconds * rate) }, (_, i) => wave(i / rate));

/** A tone of several partials: its share, its pitch and how fast it dies away. */
const struck =
  (partials: [share: number, ratio: number, decay: number][]): Instrument =>
  (frequency, seconds) =>
    tone(
      seconds + 1.2,
      (t) =>
        Math.min(1, t * 400) *
        Math.max(0, 1 - t / (seconds + 1.2)) *
        partials.reduce(
          (sum, [share, ratio, decay]) =>
            sum + share * Math.exp(-t * decay) * Math.sin(2 * Math.PI * frequency * ratio * t),
          0,
        ),
    );

export const bell = struck([
  [0.6, 1, 2.4],
  [0.25, 2, 3.5],
  [0.16, 3.01, 5],
  [0.1, 5.4, 9],
]);
export const marimba = struck([
  [0.8, 1, 6],
  [0.22, 3.98, 16],
  [0.08, 9.2, 40],
]);
export const keys = struck([
  [0.62, 1, 1.5],
  [0.2, 2, 2.6],
  [0.1, 3, 4],
  [0.07, 7, 14],
]);
export const bass = struck([
  [0.9, 1, 1.8],
  [0.25, 2, 3],
  [0.1, 3, 6],
]);

/** Holds its tone as long as the note lasts. */
const held =
  (attack: number, release: number, wave: (phase: number, t: number) => number): Instrument =>
  (frequency, seconds) =>
    tone(
      seconds + release,
      (t) =>
        Math.min(1, t / attack) *
        Math.min(1, (seconds + release - t) / release) *
        wave(2 * Math.PI * frequency * t, t),
    );

export const pad = held(
  0.5,
  0.9,
  (p) =>
    (Math.sin(p * 0.997) +
      Math.sin(p * 1.003) +
      0.4 * Math.sin(p * 2.002) +
      0.15 * Math.sin(p * 3)) /
    3,
);
export const organ = held(
  0.02,
  0.09,
  (p, t) =>
    (1 + 0.12 * Math.sin(t * 38)) *
    (Math.sin(p) + 0.6 * Math.sin(p * 2) + 0.35 * Math.sin(p * 3) + 0.2 * Math.sin(p * 4)) *
    0.42,
);
export const flute = held(0.07, 0.14, (p, t) => {
  const sway = p + Math.min(1, t) * 0.12 * Math.sin(t * 32);
  return 0.75 * Math.sin(sway) + 0.16 * Math.sin(sway * 2) + 0.06 * Math.sin(sway * 3);
});

/** A string that is plucked: noise that runs round a delay line and loses its edge. */
export const pluck: Instrument = (frequency, seconds) => {
  const next = chance(7);
  const period = rate / frequency;
  const loop = Math.round(period);
  const string = new Float32Array(Math.round((seconds + 1.6) * rate));
  for (let i = 0; i <= loop; i++) string[i] = next() - 0.5 + (string[i - 1] ?? 0) * 0.5;
  for (let i = loop + 1; i < string.length; i++)
    string[i] = 0.4985 * (string[i - loop] + string[i - loop - 1]);
  // The loop holds whole samples only: reading it a little faster or slower puts the string in tune.
  const pace = (loop + 0.5) / period;
  return tone(seconds + 1.4, (t) => {
    const place = t * rate * pace;
    const before = Math.floor(place);
    return (
      (string[before] + (string[before + 1] - string[before]) * (place - before)) *
      Math.min(1, (seconds + 1.4 - t) * 5)
    );
  });
};

export const shaker = () => {
  const next = chance(3);
  let last = 0;
  return tone(0.09, (t) => {
    const noise = next() * 2 - 1;
    const edge = noise - last;
    last = noise;
    return edge * 0.4 * Math.exp(-t * 55);
  });
};

export const drum = () =>
  tone(
    0.35,
    (t) => Math.sin(2 * Math.PI * (52 * t + 2.2 * (1 - Math.exp(-t * 26)))) * Math.exp(-t * 11),
  );

/** Waves that come and go. */
export const surf = (seconds: number) => {
  const next = chance(11);
  let low = 0;
  return tone(seconds, (t) => {
    low += (next() * 2 - 1 - low) * 0.06;
    return low * (0.35 + 0.65 * Math.sin((t * Math.PI) / 3.5) ** 2);
  });
};
