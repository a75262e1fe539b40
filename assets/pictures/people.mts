/*
 * Draws a small cast as SVG markup, each figure from one `Person` record. `bust` and `singer`
 * paint in the same order: the hair behind, the clothes, then `head`, which ends with the hair in
 * front, so the face lies between two layers of hair. `cut` picks the matching entry from both
 * `behind` and `front`. `portrait` clips a bust to a circle and scales it to the radius.
 */
import { at, blend, mirrored } from './drawing.mts';
import {
  box,
  circle,
  coral,
  cream,
  gold,
  leaf,
  line,
  path,
  red,
  sky,
  white,
  wine,
} from './shapes.mts';

/**
 * `behind` and `front` are records over this type, so a new cut doesn't compile until both have an
 * entry for it.
 */
type Hair = 'short' | 'long' | 'bun' | 'curls';

/**
 * The colours go into the markup as they are. A `beard` takes the colour of `hair`, and turns the
 * mouth from wine to `skin`.
 */
export type Person = { skin: string; hair: string; cut: Hair; shirt: string; beard?: boolean };

/** The people who return from picture to picture. */
export const people = {
  anna: { skin: '#E9A887', hair: '#5A2A1E', cut: 'long', shirt: gold },
  joel: { skin: '#8A5238', hair: '#2B1512', cut: 'short', shirt: cream },
  ruth: { skin: '#C98761', hair: '#2E1A1C', cut: 'bun', shirt: coral },
  amos: { skin: '#EDB594', hair: '#8C8078', cut: 'short', shirt: sky, beard: true },
  lydia: { skin: '#6F3F2C', hair: '#1F0F10', cut: 'curls', shirt: leaf },
  mark: { skin: '#F0BD9C', hair: '#B5652B', cut: 'short', shirt: red },
} satisfies Record<string, Person>;

/** Head and shoulders, 150 wide and 150 high, standing on 0, 0. */
export const bust = (person: Person) =>
  behind[person.cut](person.hair) +
  path('M-75 0C-76 -36 -54 -46 -26 -50L0 -44L26 -50C54 -46 76 -36 75 0Z', person.shirt) +
  head(person);

/**
 * Has to stand above `front`, which reads it while the module loads.
 */
const crown = (hair: string) =>
  path(
    'M-32 -92C-38 -132 -14 -138 4 -136C30 -134 36 -114 31 -92C26 -102 22 -110 12 -114C-4 -108 -22 -110 -32 -92Z',
    hair,
  );

/**
 * An empty string lets `bust` and `singer` join the layer without asking whether there is one.
 */
const nothing = () => '';

const behind: Record<Hair, (hair: string) => string> = {
  short: nothing,
  long: (hair) =>
    path(
      'M-36 -98C-40 -142 40 -142 36 -98C36 -72 42 -54 48 -34C20 -26 -20 -26 -48 -34C-42 -54 -36 -72 -36 -98Z',
      hair,
    ),
  // Spans -151 to -117; `crown`, painted later and up to -136, hides its lower part.
  bun: (hair) => circle(0, -134, 17, hair),
  // Seven overlapping circles in an arch that stays open at the neck.
  curls: (hair) =>
    [
      [-28, -84],
      [-34, -104],
      [-24, -122],
      [0, -132],
      [24, -122],
      [34, -104],
      [28, -84],
    ]
      .map(([x, y]) => circle(x!, y!, 17, hair))
      .join(''),
};

const front: Record<Hair, (hair: string) => string> = {
  short: crown,
  long: (hair) =>
    path(
      'M-33 -84C-44 -142 44 -142 33 -84C30 -100 20 -112 4 -118C-12 -114 -28 -104 -33 -84Z',
      hair,
    ),
  bun: crown,
  curls: (hair) => path('M-31 -96C-36 -140 36 -140 31 -96C18 -112 -18 -112 -31 -96Z', hair),
};

/** A whole person with raised arms, 170 high, standing on 0, 0. */
export function singer(person: Person) {
  // The left arm. The sleeve is wider, 15 against 11, and comes second, so it wraps the upper part
  // of the skin.
  const arm =
    line('M-24 -96C-44 -106 -50 -126 -48 -150', person.skin, 11) +
    line('M-20 -96C-34 -100 -42 -108 -46 -118', person.shirt, 15);
  // Both hair layers need the same shift and scale, or they would come apart. The head follows the
  // shirt so that the neck lies over it.
  return (
    at(0, -56, behind[person.cut](person.hair), 0.62) +
    box(-20, -60, 17, 60, wine, 8) +
    box(3, -60, 17, 60, wine, 8) +
    arm +
    mirrored(arm) +
    path('M-28 -90C-26 -104 26 -104 28 -90L32 -34C16 -26 -16 -26 -32 -34Z', person.shirt) +
    at(0, -56, head(person), 0.62)
  );
}

/**
 * The ellipse has no `cx`, which SVG takes as 0. Each eye is a lid that sags: for x = -11 it runs
 * from -15 to -7.
 */
const head = ({ skin, hair, cut, beard }: Person) =>
  path('M-16 -72H16V-50C12 -38 -12 -38 -16 -50Z', skin) +
  path('M-16 -64C-8 -54 8 -54 16 -64V-56C8 -46 -8 -46 -16 -56Z', wine, 0.18) +
  `<ellipse cy="-94" rx="29" ry="33" fill="${skin}"/>` +
  (beard
    ? path(
        'M-29 -98C-26 -88 -12 -84 0 -84S26 -88 29 -98C30 -70 16 -56 0 -56S-30 -70 -29 -98Z',
        hair,
      )
    : '') +
  [-11, 11].map((x) => line(`M${x - 4} -94q4 4 8 0`, wine, 2.6, 0.75)).join('') +
  line('M-7 -77q7 6 14 0', beard ? skin : wine, 2.6, 0.75) +
  front[cut](hair);

/** A person in a round frame. */
export const portrait = (radius: number, person: Person, rim = white) =>
  circle(0, 0, radius * 1.08, rim) +
  circle(0, 0, radius, blend('#FFE7C8', '#F6B98A')) +
  `<clipPath id="round_${radius}"><circle r="${radius}"/></clipPath>` +
  `<g clip-path="url(#round_${radius})">${at(0, radius, bust(person), radius / 82)}</g>`;
