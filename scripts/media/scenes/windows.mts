/*
 * Builds scenes as lists of SVG strings, back to front. Where there is a window, the view is
 * painted first, across more than the opening, and then a wall or frame the size of the picture is
 * laid over it with holes cut by the even-odd rule. Random choices come from `chance` with a fixed
 * seed, started afresh in each call, so a scene repeats exactly. The order of the `next()` calls
 * is therefore part of the picture.
 */
import { birds, cloud, cypress, ground, leaf, rolling, sky, sprig, sun } from '../nature.mts';
import {
  across,
  at,
  chance,
  disc,
  down,
  glow,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { arch, cross, mug } from '../things.mts';

/** Pictures with a window, or with a view through one. */
export const windows = {
  'stained-glass': (w: number, h: number) => {
    // Both lists need four colours, because the pane picks with `Math.floor(next() * 4)`, which
    // gives 0 to 3. A shorter list would sometimes give `undefined` as the fill.
    const reds = ['#d8433b', '#f0803c', '#f7b733', '#ffe08a'];
    const blues = ['#24517f', '#2f7fa3', '#56b0b0', '#8c5a9c'];
    const next = chance(5);
    const x = w / 2;
    const y = h * 0.42;
    // Turns a radius and an angle around the window's centre into path text. As y grows downwards,
    // angles run clockwise from the right: a quarter turn is straight below.
    const spot = (r: number, a: number) =>
      `${(x + Math.cos(a) * r).toFixed(1)} ${(y + Math.sin(a) * r).toFixed(1)}`;
    // Neighbouring radii bound one ring of panes. `slice(1)` supplies the outer one, so
    // `rings[ring]` is the inner: ring 0 lies between 70 and 130. The pale disc fills the hole of
    // 70 in the middle.
    const rings = [70, 130, 200, 285, 380, 490, 640];
    return [
      rect(0, 0, w, h, '#2a2231'),
      ...rings.slice(1).flatMap((outer, ring) =>
        Array.from({ length: 16 }, (_, i) => {
          // Odd rings are turned by half a pane, 11.25 degrees, so that their joints don't line up
          // with those of the rings beside them.
          const from = ((i + (ring % 2) / 2) / 16) * 2 * Math.PI;
          // A sixteenth of a full turn, so it must change together with the 16 panes above or they
          // will gap or overlap.
          const to = from + Math.PI / 8;
          // The two inner rings are all warm. Further out, two warm panes alternate with two cool
          // ones, and the pattern shifts by one pane per ring, giving a spiral: in ring 2 panes 2
          // and 3 are warm, in ring 3 panes 1 and 2.
          const colours = (ring + i) % 4 < 2 || ring < 2 ? reds : blues;
          // Out along one side, round the outer arc, back in, and home along the inner arc. That
          // last arc runs the other way, so its sweep flag is 0. With 1 it would bow towards the
          // wrong side.
          return `<path d="M${spot(rings[ring], from)} L${spot(outer, from)} A${outer} ${outer} 0 0 1 ${spot(outer, to)} L${spot(rings[ring], to)} A${rings[ring]} ${rings[ring]} 0 0 0 ${spot(rings[ring], from)}Z" fill="${colours[Math.floor(next() * 4)]}" stroke="#241b2c" stroke-width="7"/>`;
        }),
      ),
      disc(x, y, 70, '#fff0b8'),
      at(
        x,
        y,
        1,
        stroke('M0 -190 V330 M-112 -60 H112', '#241b2c', 62),
        stroke('M0 -190 V330 M-112 -60 H112', '#fff6da', 46),
      ),
      glow(x, y - 60, 330, '#fff3c4', '99'),
      path(
        `M0 0 H${w} V${h} H0Z ${arch(x, h * 0.93, w * 0.4, h * 0.88)}`,
        down('#6d5a5c', '#43343f'),
      ),
      `<path d="${arch(x, h * 0.93, w * 0.4, h * 0.88)}" fill="none" stroke="#a08678" stroke-width="18"/>`,
      times(20, (i) =>
        rect((i % 2) * (w * 0.93) - (i % 4 < 2 ? 20 : 0), i * 46, w * 0.1, 3, '#00000033'),
      ),
      path(`M${w * 0.1} ${h * 0.93} H${w * 0.9} L${w} ${h} H0Z`, down('#f7b73388', '#d8433b22')),
    ];
  },

  'rain-on-window': (w: number, h: number) => {
    // Lights, drops and trickles draw from this one sequence in turn, so one more call in an early
    // piece changes everything random after it.
    const next = chance(77);
    return [
      sky(w, h, '#3f5f74', '#6d8f94', '#a8b58f'),
      times(34, () =>
        disc(
          next() * w,
          h * 0.35 + next() * h * 0.5,
          24 + next() * 56,
          ['#f7c77a55', '#e8954e44', '#5d8a6a66', '#3f6b5a66', '#fff0c844'][Math.floor(next() * 5)],
        ),
      ),
      times(90, () =>
        at(
          next() * w,
          next() * h * 0.86,
          0.5 + next() * 1.1,
          path('M0 -12 C8 -2 9 9 0 10 C-9 9 -8 -2 0 -12Z', '#eaf4f2aa'),
          oval(-2.5, 3, 1.8, 3, '#ffffff'),
        ),
      ),
      times(18, () => {
        const x = next() * w;
        const y = next() * h * 0.6;
        // A slight bow to the right, ending 3 units left of its start and 90 to 210 units lower.
        return stroke(`M${x} ${y} q6 60 -3 ${90 + next() * 120}`, '#eaf4f244', 6);
      }),
      path(
        `M0 0 H${w} V${h} H0Z M46 46 H${w / 2 - 12} V${h * 0.4} H46Z M${w / 2 + 12} 46 H${w - 46} V${h * 0.4} H${w / 2 + 12}Z M46 ${h * 0.43} H${w / 2 - 12} V${h * 0.84} H46Z M${w / 2 + 12} ${h * 0.43} H${w - 46} V${h * 0.84} H${w / 2 + 12}Z`,
        '#f4e6cc',
      ),
      rect(0, h * 0.84, w, 26, '#fff6e4'),
      rect(0, h * 0.868, w, h * 0.14, down('#d9b98f', '#b58a62')),
      at(w * 0.26, h * 0.87, 1.5, mug('#c4574a', '#ffffff88')),
      at(
        w * 0.76,
        h * 0.87,
        1.3,
        ...[-62, -40, -18, 6, 28, 52].map((angle, i) =>
          at(0, -70, 1, turned(angle, leaf(150 - Math.abs(angle), i % 2 ? '#5f8f5c' : '#47795a'))),
        ),
        path('M-48 -84 H48 L38 0 H-38Z', '#e0a35c'),
        rect(-54, -92, 108, 20, '#c9853f', 5),
      ),
      at(
        w * 0.5,
        h * 0.872,
        1,
        rect(-84, -26, 168, 26, '#3f6690', 4),
        rect(-76, -50, 150, 24, '#b8453b', 4),
        rect(-70, -21, 150, 5, '#ffffff66'),
        rect(-62, -45, 130, 4, '#ffffff66'),
      ),
    ];
  },

  'bell-tower': (w: number, h: number) => [
    sky(w, h, '#f0a56b', '#fbd79c', '#fff0cc'),
    at(w * 0.3, h * 0.3, 1, cloud('#fffaf0cc')),
    at(w * 0.68, h * 0.48, 0.8, cloud('#fffaf0cc')),
    ground(w, h, rolling(w, h * 0.64, 50, 5), '#b0a070'),
    ground(w, h, rolling(w, h * 0.7, 40, 9), '#86935f'),
    ...[0.32, 0.4, 0.64].map((x, i) =>
      at(w * x, h * 0.74, 0.8 + (i % 2) * 0.3, cypress('#4a6b4f')),
    ),
    birds(w * 0.56, h * 0.2, 0.9, '#7a4f4a'),
    path(
      `M0 0 H${w} V${h} H0Z ${arch(w * 0.5, h * 0.8, w * 0.34, h * 0.7)}`,
      across('#d9a97c', '#f1cfa0', '#c08a62'),
    ),
    times(40, (i) => {
      // Two bricks share a row, one for each side of the wall: i = 6 and i = 7 both give row 3, at
      // y = 148.
      const y = (i >> 1) * 46 + 10;
      const left = i % 2 === 0;
      // Every other row is shifted sideways, by 30 units on the left and 26 on the right, as in
      // laid brick.
      return rect(
        left ? ((i >> 1) % 2) * 30 - 20 : w * 0.87 + ((i >> 1) % 2) * 26,
        y,
        78,
        34,
        '#a8704a2e',
        5,
      );
    }),
    `<path d="${arch(w * 0.5, h * 0.8, w * 0.34, h * 0.7)}" fill="none" stroke="#a8704a" stroke-width="20"/>`,
    rect(w * 0.1, h * 0.8, w * 0.8, 36, '#f6dcb2', 6),
    rect(w * 0.1, h * 0.84, w * 0.8, 10, '#a8704a55'),
    rect(w * 0.16, h * 0.245, w * 0.68, 26, '#6d4031', 4),
    at(
      w * 0.5,
      h * 0.27,
      1.5,
      turned(
        -9,
        rect(-16, -10, 32, 36, '#6d4031', 6),
        disc(4, 214, 20, '#7a4a24'),
        path(
          'M-30 22 C-30 10 30 10 30 22 C62 40 50 130 92 178 Q0 202 -92 178 C-50 130 -62 40 -30 22Z',
          across('#b97a2d', '#ffd982', '#a8652a'),
        ),
        stroke('M-78 158 Q0 178 78 158 M-46 66 Q0 76 46 66', '#8f5a24', 6),
        at(0, 116, 1, cross(18, '#8f5a24')),
      ),
    ),
    at(
      w * 0.74,
      h * 0.8,
      1.3,
      path(
        'M-34 -20 C-26 -44 4 -48 14 -34 C18 -56 40 -56 40 -40 L50 -36 L39 -32 C36 -8 8 0 -8 -4 L-50 -2Z',
        '#f6f1ea',
      ),
      disc(31, -42, 2.5, '#2a2438'),
      stroke('M2 -4 V4 M10 -5 V4', '#d9745a', 3),
    ),
  ],

  dove: (w: number, h: number) => {
    // Feather ends down the back of the wing. Neighbours must stay less than 68 apart, twice the
    // arc radius of 34, or SVG enlarges the arc and the scallops lose their even curve.
    const tips = [
      [84, -266],
      [112, -212],
      [128, -156],
      [134, -100],
      [128, -46],
      [104, 10],
    ];
    // The front of the wing, from its root to its top. The first feather arc starts where this
    // ends, and the closing curve in `wing` returns to its first point.
    const edge = 'M-64 24 C-112 -100 -60 -250 44 -316';
    // One string holding the shape and the lines on its feathers. The sixth tip, where the wing
    // turns back to the body, gets no line.
    const wing = (colour: string) =>
      path(
        `${edge} ${tips.map(([x, y]) => `A34 34 0 0 1 ${x} ${y}`).join(' ')} C70 60 -30 70 -64 24Z`,
        colour,
      ) +
      tips
        .slice(0, 5)
        .map(([x, y], i) =>
          stroke(
            `M${x - 4} ${y} Q${x * 0.4 - 20} ${y * 0.62 + 10} ${-30 + i * 9} ${-70 + i * 18}`,
            '#8fa8b044',
            4,
          ),
        )
        .join('');
    // The far wing and tail come before the body and the near wing after it, which gives the bird
    // its depth. The 24 rays are 15 degrees apart, a full circle, and turn around the sun's
    // centre, so the two positions must stay equal.
    return [
      sky(w, h, '#4f8fa3', '#9cc9c4', '#fde6bb'),
      sun(w * 0.5, h * 0.46, 250, '#ffe9b0', '#fff3cf'),
      times(
        24,
        (i) =>
          `<path d="M-5 -292 L0 ${i % 2 ? -350 : -390} L5 -292Z" fill="#fff6da" transform="translate(${w / 2} ${h * 0.46}) rotate(${i * 15})"/>`,
      ),
      at(w * 0.16, h * 0.84, 1.5, cloud('#fffaf0cc')),
      at(w * 0.88, h * 0.9, 1.7, cloud('#fffaf0cc')),
      at(
        w * 0.5,
        h * 0.58,
        1.12,
        at(-46, 6, 0.94, turned(-34, wing('#dbe5e6'))),
        ...[-26, -9, 9, 26].map((angle) =>
          at(
            140,
            62,
            1,
            turned(
              106 + angle,
              path(
                'M0 0 C-24 -60 -24 -134 0 -158 C24 -134 24 -60 0 0Z',
                Math.abs(angle) > 20 ? '#e6ebea' : '#f6f3ec',
              ),
            ),
          ),
        ),
        path(
          'M-196 -36 C-186 -84 -126 -84 -104 -44 C-60 -30 60 -20 160 60 C90 120 -60 124 -112 50 C-136 16 -152 -8 -196 -36Z',
          down('#fffdf6', '#e4ebea'),
        ),
        disc(-150, -46, 6, '#2a2438'),
        path('M-190 -50 L-222 -30 L-188 -30Z', '#f0a04b'),
        at(16, 10, 1, turned(8, wing('#ffffff'))),
        at(-214, -32, 1, turned(-150, sprig(130, 4, '#5f8f4f'))),
      ),
    ];
  },
};
