/*
 * Draws one stage picture for each talent, as pieces of markup that lie on top of each other in
 * the order of the list, so a later piece covers an earlier one. Most drawings begin with a stage
 * and add performers, instruments and notes. A performer is drawn in small units with the floor at
 * y = 0, then enlarged and set on the line y = 488, where the pool of light lies. Things that a
 * performer holds use the same units, so they must get the same place and size as the performer.
 */
import type { TalentName } from '../../server/media/index.ts';
import { star } from './nature.mts';
import {
  at,
  chance,
  disc,
  down,
  faint,
  glow,
  mirrored,
  oval,
  path,
  picture,
  rect,
  stroke,
  times,
  turned,
} from './shapes.mts';
import { loaf } from './things.mts';

/**
 * The stage and the drawings also use plain numbers that fit this size: 16 folds of 60 fill the
 * 960, and 480 is the middle. A change here means a change to those too.
 */
const W = 960;
const H = 540;

/** A curtain in folds, a floor, and a cone of light on whoever stands at `x`. */
const stage = (cloth: string, shade: string, light = '#fff0c4', x = 480) =>
  rect(0, 0, W, H, down(cloth, shade)) +
  times(16, (i) => rect(i * 60, 0, 22, 452, down(`${shade}aa`, `${shade}10`))) +
  times(16, (i) => rect(i * 60 + 34, 0, 10, 452, '#ffffff0c')) +
  rect(0, 440, W, 100, down('#5a3327', '#2a1718')) +
  times(6, (i) => rect(0, 452 + i * 16, W, 2, '#00000026')) +
  path(`M${x - 40} -10 H${x + 40} L${x + 250} 486 H${x - 250}Z`, down(`${light}70`, `${light}14`)) +
  oval(x, 486, 250, 34, `${light}50`) +
  oval(x, 486, 150, 20, `${light}50`);

/**
 * The looks of a person, apart from the pose. The drawings copy one with other colours or a skirt,
 * as in { ...maria, skirt: true }, so the shared person stays unchanged.
 */
interface Performer {
  skin: string;
  hair: string;
  cloth: string;
  /**
   * Without this, the legs get the default colour in performer. A skirt overrides both, because
   * the legs are then drawn in the colour of the skin.
   */
  legs?: string;
  long?: boolean;
  skirt?: boolean;
}

const maria: Performer = { skin: '#8a5a3a', hair: '#221b1f', cloth: '#f0b13f', long: true };
const john: Performer = { skin: '#f0bfa2', hair: '#6a4128', cloth: '#3f7f86', legs: '#23304a' };
const ada: Performer = { skin: '#573424', hair: '#1a1214', cloth: '#e8ecf2', legs: '#2c2140' };
const lin: Performer = { skin: '#dfae82', hair: '#221b1f', cloth: '#d5503f', long: true };
const rosa: Performer = { skin: '#c98f5f', hair: '#3a2520', cloth: '#f7e6c6', long: true };
const bert: Performer = { skin: '#f6d3bd', hair: '#a8a29d', cloth: '#7a4a8c', legs: '#2a2233' };

/** The limbs of a person whose hips lie at (0, -40), below shoulders at (-12, -64) and (12, -64). */
const poses = {
  sings: ['M-12 -64 L-26 -52 L-34 -66', 'M12 -64 L24 -54 L12 -76', 'M-5 -40 L-9 0 M5 -40 L10 0'],
  plays: ['M-12 -64 L-24 -48 L-4 -44', 'M12 -64 L28 -56 L38 -64', 'M-5 -40 L-8 0 M5 -40 L9 0'],
  leaps: [
    'M-12 -64 L-36 -84',
    'M12 -64 L42 -82',
    'M-5 -40 L-34 -34 L-60 -22 M5 -40 L34 -36 L54 -14',
  ],
  turns: [
    'M-12 -64 L-24 -92 L-8 -112',
    'M12 -64 L26 -90 L8 -112',
    'M-3 -40 L-2 0 M4 -40 L22 -18 L4 -12',
  ],
  leads: ['M-12 -64 L-30 -58', 'M12 -64 L38 -70', 'M-5 -40 L-20 0 M5 -40 L14 0'],
  throws: ['M-12 -64 L-32 -54 L-36 -72', 'M12 -64 L32 -54 L36 -72', 'M-5 -40 L-11 0 M5 -40 L12 0'],
  reads: ['M-12 -64 L-20 -48 L-2 -52', 'M12 -64 L30 -76 L40 -96', 'M-5 -40 L-8 0 M5 -40 L14 0'],
} as const;

function performer(
  { skin, hair, cloth, legs = '#3b2a3a', long, skirt }: Performer,
  pose: keyof typeof poses,
) {
  // The third entry holds both legs in one path. The arms are two paths, but each starts with its
  // own M, so they can be joined into one stroke.
  const [left, right, feet] = poses[pose];
  // The order matters: long hair lies behind everything, the body covers the tops of the arms and
  // legs, and the front hair comes last, over the head.
  return (
    (long ? path('M-13 -90 C-18 -70 -14 -60 -9 -58 H9 C14 -60 18 -70 13 -90Z', hair) : '') +
    stroke(feet, skirt ? skin : legs, 8) +
    stroke(`${left} ${right}`, skin, 6) +
    path('M-15 -68 C-14 -74 14 -74 15 -68 L10 -36 H-10Z', cloth) +
    (skirt
      ? path(
          'M-10 -44 H10 C22 -30 40 -24 46 -12 C20 -4 -20 -4 -46 -12 C-40 -24 -22 -30 -10 -44Z',
          cloth,
        )
      : '') +
    rect(-3.5, -79, 7, 9, skin) +
    disc(0, -88, 11, skin) +
    path('M-12 -86 a12 12 0 0 1 24 0 q-12 -9 -24 0Z', hair)
  );
}

const onStage = (who: Performer, pose: keyof typeof poses, x = 480, size = 3.7) =>
  at(x, 488, size, performer(who, pose));

const microphone =
  stroke('M0 0 V-78 M-14 0 H14', '#1c1820', 2.6) + stroke('M0 -78 L-5 -84', '#1c1820', 5);
/**
 * Fits the pose "sings" only, whose right hand ends at (12, -76), right where this begins.
 */
const held = stroke('M12 -74 L8 -80', '#1c1820', 4.5) + disc(7.5, -81, 3.4, '#6b6570');

/**
 * Drawn level around its own origin and then tilted, so that the neck rises to the right. At (4,
 * -48) with size 0.95, the neck passes by the right hand of the pose "plays" at (38, -64), and the
 * body lies under the left hand at (-4, -44).
 */
const guitar = turned(
  -24,
  stroke('M8 -2 H52', '#5d3a26', 4),
  rect(50, -5, 9, 7, '#3a2218', 1),
  disc(-10, 0, 14, '#d98a3d'),
  disc(7, -1, 10.5, '#d98a3d'),
  disc(-1, -1, 4.6, '#4a2718'),
);

/**
 * The origin is the middle of the head, so the places given to notes say where the heads are, and
 * the stems rise from there.
 */
const note = (colour: string) =>
  oval(0, 0, 11, 8, colour) + stroke('M9 0 V-42 q16 6 18 20', colour, 4);
const notes = (colour: string, ...places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => at(x, y, size, note(colour))).join('');

/**
 * Its middle is the origin, so it turns on the spot. Lines of 36 and 26 take turns.
 */
const sheet = (angle: number) =>
  turned(
    angle,
    rect(-26, -34, 52, 68, '#fff8e8', 3),
    times(5, (i) => rect(-18, -22 + i * 11, i % 2 ? 26 : 36, 3, '#8a6b7a')),
  );

const sparks = (seed: number, colour: string, count = 26) => {
  const next = chance(seed);
  // Each star takes three numbers in this order: x, y and size. Another order, or one more call,
  // would move the stars. The limit of 400 keeps their middles above the floor, which starts at
  // 440.
  return times(count, () => at(next() * W, next() * 400, 0.4 + next(), star(7, colour)));
};

const ribbon = (d: string, colour: string) => stroke(d, colour, 11);

/**
 * The type demands a drawing for every talent name. Each is a function, so its pieces are built
 * only when that talent is asked for.
 */
const drawings: Record<TalentName, () => string[]> = {
  anchor: () => [
    stage('#1f6f78', '#0d2c3c'),
    notes('#ffe2a0', [250, 190, 1.4], [706, 150, 1.7], [770, 270, 1.1]),
    onStage({ ...maria, skirt: true }, 'sings'),
    at(480, 488, 3.7, held),
  ],
  // The condition leaves out the dark key after the third and the seventh of every seven light
  // ones, here at i = 2, 6 and 9, which gives the groups of two and three of a piano.
  kettle: () => [
    stage('#7a2f4a', '#2a1024'),
    onStage(bert, 'plays', 420),
    at(
      570,
      488,
      1,
      rect(-110, -196, 250, 196, down('#3a2030', '#1c0f1a'), 8),
      rect(-132, -196, 294, 20, '#54304a', 6),
    ),
    at(
      446,
      316,
      1,
      times(
        13,
        (i) =>
          rect(i * 22, 0, 20, 22, '#fff8e8', 2) +
          (i % 7 === 2 || i % 7 === 6 ? '' : rect(i * 22 + 15, 0, 12, 13, '#1c0f1a', 1)),
      ),
    ),
    notes('#ffc66b', [680, 200, 1.6], [760, 130, 1.2], [250, 170, 1.3]),
  ],
  'night-bus': () => [
    stage('#2b3a72', '#0e1330', '#cfe0ff'),
    sparks(4, '#fff3cf'),
    onStage(john, 'plays'),
    at(480, 488, 3.7, at(4, -48, 0.95, guitar)),
    at(590, 488, 3.7, microphone),
  ],
  // The singers stand 130 to either side of the microphone. The second is mirrored before being
  // placed, so she flips about her own middle and stays at x = 610.
  weir: () => [
    stage('#b0482c', '#47151c'),
    onStage(ada, 'sings', 350, 3.4),
    at(610, 488, 3.4, mirrored(performer(lin, 'sings'))),
    at(480, 488, 3.8, microphone),
    notes('#fff0c4', [480, 110, 1.5], [190, 180, 1.2], [770, 170, 1.3]),
  ],
  breakfast: () => [
    stage('#d08a3a', '#6a2f24'),
    ...[-30, -8, 16, 38].map((angle, i) =>
      at(210 + i * 190, 130 + (i % 2) * 56, 1.25, sheet(angle)),
    ),
    onStage(rosa, 'plays'),
    at(480, 488, 3.7, at(4, -48, 0.95, guitar)),
  ],
  postcards: () => [
    stage('#46708f', '#182a44'),
    times(5, (i) =>
      stroke(
        `M60 ${110 + i * 26} C300 ${50 + i * 26} 620 ${190 + i * 26} 900 ${90 + i * 26}`,
        '#ffffff3a',
        3,
      ),
    ),
    notes('#fff8e8', [170, 150, 1.5], [300, 170, 1.3], [690, 210, 1.5], [820, 170, 1.4]),
    onStage(john, 'reads'),
    at(480, 488, 3.7, at(-3, -55, 0.3, sheet(-8))),
  ],
  // The lamps follow half a sine wave, from y = 60 at the ends to 114 in the middle, near the
  // curve of the cord. The dancers' leading hands reach 38 * 3.5 = 133 inwards, to x = 518 and
  // 463, so their arms cross.
  barn: () => [
    stage('#8c3a2a', '#3a1418', '#ffd98a'),
    times(9, (i) => disc(60 + i * 105, 60 + Math.sin((i / 8) * Math.PI) * 54, 12, '#ffd98a')),
    stroke('M0 50 Q480 150 960 50', '#ffd98a66', 3),
    onStage({ ...bert, cloth: '#2f5a7a' }, 'leads', 385, 3.5),
    at(596, 488, 3.5, mirrored(performer({ ...rosa, cloth: '#f0b13f', skirt: true }, 'leads'))),
  ],
  // The remainders scatter the drops without chance: drop 10 starts at x = 970 % 960 = 10 and y =
  // 610 % 380 = 230. The dancer is placed at 430, not 488, and the dark oval left on the floor
  // makes the leap visible.
  rain: () => [
    stage('#3a5f9a', '#101c40', '#cfe4ff'),
    faint(
      0.6,
      times(44, (i) => stroke(`M${(i * 97) % W} ${(i * 61) % 380} l-8 30`, '#dceaff', 2.4)),
    ),
    at(480, 430, 3.7, turned(-6, performer({ ...ada, cloth: '#fff8e8' }, 'leaps'))),
    oval(480, 488, 120, 12, '#0a122e66'),
  ],
  barefoot: () => [
    stage('#c0503a', '#5a1a26', '#ffe2a0'),
    glow(480, 280, 330, '#ffc66b', '88'),
    ribbon('M480 96 C640 40 760 160 690 250 C640 312 780 340 850 270', '#ffd98a'),
    ribbon('M470 96 C320 40 200 160 270 250 C320 312 180 340 110 270', '#ffe9bd'),
    onStage({ ...maria, cloth: '#fff8e8', skirt: true }, 'turns'),
  ],
  // The lists go by the same index, left to right. The lamps hang where the raised hands end: 112
  // * 3.6 above the floor is y = 85 in the middle, and 112 * 3 is y = 152 at the sides.
  lanterns: () => [
    stage('#5a3a7a', '#1c1030', '#ffd0a0'),
    ...[300, 480, 660].map((x, i) =>
      at(
        x,
        488,
        i === 1 ? 3.6 : 3,
        performer(
          { ...[lin, rosa, maria][i], cloth: ['#e87a8c', '#ffd98a', '#7ac0c8'][i], skirt: true },
          'turns',
        ),
      ),
    ),
    ...[300, 480, 660].map((x, i) =>
      at(x, i === 1 ? 70 : 140, 1, glow(0, 0, 90, '#ffc66b'), rect(-16, -22, 32, 42, '#ffdf9a', 9)),
    ),
  ],
  // The counter comes last because it hides the puppets' feet, which stand at y = 346, behind its
  // top edge at 326.
  innkeeper: () => [
    stage('#2f6a58', '#0f2a2c'),
    rect(270, 110, 420, 378, down('#d5503f', '#8c2430'), 10),
    times(7, (i) =>
      path(`M${270 + i * 60} 110 h60 v34 a30 22 0 0 1 -60 0Z`, i % 2 ? '#fff0c4' : '#f0b13f'),
    ),
    rect(312, 180, 336, 150, down('#223a6a', '#e59a7a'), 6),
    at(410, 346, 1.5, performer({ ...bert, cloth: '#7a4a2c' }, 'throws')),
    at(550, 346, 1.5, mirrored(performer(lin, 'reads'))),
    rect(290, 326, 380, 26, '#5a1a26', 5),
  ],
  'two-chairs': () => [
    stage('#4a4458', '#17141f', '#ffeccc'),
    ...[330, 640].map((x, i) =>
      at(
        x,
        488,
        1,
        stroke(`M-44 0 V-120 M44 0 V-120 M-44 -116 H44 M${i ? 44 : -44} -120 V-250`, '#b0703a', 12),
      ),
    ),
    onStage({ ...ada, cloth: '#c2443f' }, 'reads', 480),
    at(480, 488, 3.7, at(-3, -55, 0.3, sheet(6))),
    ...[-20, 14].map((angle, i) => at(250 + i * 470, 150, 1.1, sheet(angle))),
  ],
  // The outer loaves float just above the hands, which are 36 * 3.7 = 133 to each side of 480. The
  // angles run from -80 to 80 in steps of 40, so the middle loaf is level.
  loaves: () => [
    stage('#e0a03a', '#8a3a24', '#fff6da'),
    onStage({ ...john, cloth: '#c2443f' }, 'throws'),
    ...[
      [346, 196],
      [392, 104],
      [480, 62],
      [568, 104],
      [614, 196],
    ].map(([x, y], i) => at(x, y, 0.24, turned(i * 40 - 80, loaf()))),
  ],
  // The one drawing without a stage, so it paints its own background. The dark shapes must follow
  // the bright disc to show against it.
  shadows: () => [
    rect(0, 0, W, H, down('#2a1c24', '#120b12')),
    disc(480, 250, 236, '#ffe7b0'),
    glow(480, 250, 420, '#ffc66b', '66'),
    at(
      480,
      300,
      1.5,
      path(
        'M0 40 C-40 20 -60 -10 -130 -70 C-70 -70 -30 -50 -8 -20 C-6 -50 12 -66 34 -58 L56 -50 L36 -42 C34 -26 30 -20 26 -14 C60 -44 100 -58 140 -52 C90 -14 50 24 0 40Z',
        '#2a1420',
      ),
    ),
    stroke('M470 540 C466 470 470 420 476 360 M520 540 C510 470 498 420 490 360', '#2a1420', 40),
  ],
  plates: () => [
    stage('#2f7f86', '#123440'),
    ...[250, 365, 595, 710].map((x, i) =>
      at(
        x,
        488,
        1,
        stroke(`M0 0 V${-290 - (i % 2) * 50}`, '#f7e6c6', 5),
        oval(0, -294 - (i % 2) * 50, 58, 13, ['#d5503f', '#f0b13f', '#fff8e8', '#e87a8c'][i]),
      ),
    ),
    onStage({ ...lin, cloth: '#fff0c4' }, 'throws'),
  ],
  new: () => [stage('#a8322c', '#3a0f16'), at(480, 488, 4.2, microphone), sparks(9, '#ffe2a0', 14)],
};

export const drawnTalent = (name: TalentName) => picture(W, H, ...drawings[name]());
