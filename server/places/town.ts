import {
  bent,
  chance,
  landAt,
  middleOf,
  pick,
  type Point,
  pointOf,
  type Spot,
  spotOf,
} from './ground.ts';

/** A church, a shop or another building of the invented town. */
export interface Place {
  column: number;
  row: number;
  type: PlaceType;
  name: string;
  /** Number and street, and the town. */
  vicinity: string;
  /** Like `vicinity`, with the part of the town in between. */
  address: string;
  point: Point;
}

type PlaceType = 'church' | 'cafe' | 'bakery' | 'book_store' | 'school' | 'park' | 'library';

// prettier-ignore
const NAMES: Record<PlaceType, [first: string[], second: string[]]> = {
  church: [
    ['Grace', 'Good Shepherd', 'Holy Trinity', 'St. Lydia', 'Redeemer', 'St. Brendan', 'Emmanuel',
      'Living Water', 'St. Monica', 'Morning Star', 'All Saints', 'Bethany', 'St. Columba', 'New Hope',
      'Olive Tree', 'St. Phoebe', 'Cornerstone', 'Harvest'],
    ['Church', 'Chapel', 'Community Church', 'Parish Church', 'Fellowship', 'Cathedral'],
  ],
  cafe: [['Corner', 'Blue Door', 'Lantern', 'Sparrow', 'Seven Cups', 'Old Mill'], ['Café', 'Tea Room']],
  bakery: [['Golden Crust', 'Miller & Daughter', 'Five Loaves', 'Early Bird'], ['Bakery']],
  book_store: [['Open Page', 'Paper Boat', 'Psalm & Story', 'Second Chapter'], ['Books', 'Bookshop']],
  school: [['Elm Hill', 'Riverside', 'Northgate', 'Meadow'], ['Primary School', 'School', 'Music School']],
  park: [['Swan', 'Orchard', 'Lime Tree', 'Fountain'], ['Park', 'Gardens']],
  library: [['Town', 'Bell Street', 'Harbour'], ['Library', 'Reading Room']],
};
// prettier-ignore
const STREETS = [
  'Linden', 'Mill', 'Harvest', 'Well', 'Orchard', 'Bell', 'Lantern', 'Weaver', 'Abbey', 'Garden',
  'Baker', 'Cooper', 'Meadow', 'Olive', 'Quarry', 'Rose', 'Saddler', 'Vine', 'Heron', 'Juniper',
];
const PARTS = ['Northgate', 'Old Town', 'Riverside', 'Elm Hill', 'Eastfield', 'Harbour Quarter'];
// prettier-ignore
const TOWNS = [
  'Larkmere', 'Oakhollow', 'Merrowfield', 'Fennbridge', 'Tarnwick', 'Elmsworth', 'Saltmere',
  'Wrenford', 'Amberley Cross', 'Thistledown',
];
const TOWN_SIZE = 96;
const PART_SIZE = 12;

/**
 * The name of a street on the grid. Those that run to the east are streets, and those to the south roads.
 */
export const streetAlong = (line: number, way: 'Street' | 'Road') =>
  `${pick(STREETS, chance(line, 0, way.length))} ${way}`;

const townAt = (column: number, row: number) =>
  pick(TOWNS, chance(Math.floor(column / TOWN_SIZE), Math.floor(row / TOWN_SIZE), 70));
const partAt = (column: number, row: number) =>
  pick(PARTS, chance(Math.floor(column / PART_SIZE), Math.floor(row / PART_SIZE), 71));

const OTHERS = (Object.keys(NAMES) as PlaceType[]).filter((type) => type !== 'church');

/** The type of the place in a block, or null if there are only houses. */
export function typeAt(column: number, row: number): PlaceType | null {
  if (landAt(column, row) !== 'houses') return null;
  const share = chance(column, row, 72);
  if (share < 0.012) return 'church';
  return share > 0.95 ? pick(OTHERS, chance(column, row, 73)) : null;
}

export function addressAt(column: number, row: number) {
  const street = `${1 + (Math.abs(column) % 90) * 2} ${streetAlong(row, 'Street')}`;
  const town = townAt(column, row);
  return {
    vicinity: `${street}, ${town}`,
    address: `${street}, ${partAt(column, row)}, ${town}`,
    point: pointOf(middleOf(column, row)),
  };
}

export function placeAt(column: number, row: number): Place | null {
  const type = typeAt(column, row);
  if (!type) return null;
  const [first, second] = NAMES[type];
  const name = `${pick(first, chance(column, row, 74))} ${pick(second, chance(column, row, 75))}`;
  return { column, row, type, name, ...addressAt(column, row) };
}

/** The block that contains a point. */
export function blockAt(point: Point): Spot {
  const wanted = spotOf(point);
  let [column, row] = wanted;
  // The streets are bent. Correcting the position by the difference a few times leads to the right block.
  for (let turn = 0; turn < 12; turn += 1) {
    const reached = bent([column, row]);
    column += wanted[0] - reached[0];
    row += wanted[1] - reached[1];
  }
  return [Math.floor(column), Math.floor(row)];
}

/** The distance in metres. The curve of the earth doesn't matter for such short distances. */
function distance(a: Point, b: Point) {
  const degree = 111_195;
  const east = (a.lng - b.lng) * Math.cos((a.lat * Math.PI) / 180);
  return Math.hypot(a.lat - b.lat, east) * degree;
}

/** The places around a point, nearest first. Of those with the same name, only the nearest is there. */
export function placesAround(point: Point, radius: number): Place[] {
  const [column, row] = blockAt(point);
  const metres = distance(pointOf([column, row]), pointOf([column + 1, row]));
  const reach = Math.min(200, Math.ceil(radius / metres) + 3);
  const found: { place: Place; away: number }[] = [];
  for (let right = -reach; right <= reach; right += 1) {
    for (let below = -reach; below <= reach; below += 1) {
      const place = placeAt(column + right, row + below);
      const away = place && distance(point, place.point);
      if (away !== null && away <= radius) found.push({ place: place!, away });
    }
  }
  const names = new Set<string>();
  return found
    .sort((a, b) => a.away - b.away)
    .map(({ place }) => place)
    .filter(({ name }) => !names.has(name) && names.add(name));
}

/** The towns around a point, beginning with the one that contains it. */
export function townsAround(point: Point): { name: string; point: Point }[] {
  const [column, row] = blockAt(point).map((line) => Math.floor(line / TOWN_SIZE));
  const near = [0, -1, 1, -2, 2];
  const towns = new Map<string, Point>();
  for (const right of near) {
    for (const below of near) {
      const middle: Spot = [(column + right + 0.5) * TOWN_SIZE, (row + below + 0.5) * TOWN_SIZE];
      const name = townAt(...middle);
      if (!towns.has(name)) towns.set(name, pointOf(bent(middle)));
    }
  }
  return [...towns].map(([name, point]) => ({ name, point }));
}
