/*
 * Answers searches for places and addresses, and delivers details, photos, map tiles and a web
 * page. The text of a request becomes a point, the functions of town.ts calculate what lies there,
 * and `rowOf` and `found` shape the answer. The id of a place consists of the numbers of its
 * block, from which a request for details calculates the same place again. The only state is
 * `lastPoint`: a text search brings no point and uses the one that `about` kept last.
 */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';

import { type Area, type Call, FileReply } from '../frame.ts';
import { scenes } from '../media/index.ts';
import { searchFor } from '../text.ts';
import { detailsOf } from './details.ts';
import { HOME, type Point } from './ground.ts';
import { placePage } from './page.ts';
import { drawTile } from './tile.ts';
import { addressAt, blockAt, type Place, placeAt, placesAround, townsAround } from './town.ts';

const MOST_RESULTS = 20;
const SEARCH_RADIUS = 8000;

/** The point of the last request. Places are searched around it. */
let lastPoint = HOME;

function pointFrom(text = ''): Point | null {
  const [lat, lng] = text.split(',').map(Number);
  // Missing or unreadable numbers fail these comparisons, so '' and '50.1' both give null. The
  // projection of the map grows without limit towards the poles, hence the 85 degrees.
  return Math.abs(lat) <= 85 && Math.abs(lng) <= 180 ? { lat, lng } : null;
}

const rowOf = ({ column, row, type, name, vicinity, address, point }: Place) => ({
  place_id: `${column}_${row}`,
  name,
  types: [type],
  vicinity,
  formatted_address: address,
  geometry: { location: point },
});

/**
 * Whatever comes after the first 20 is dropped, so callers put the nearest or most important
 * results first.
 */
const found = (results: unknown[]) => ({
  status: results.length > 0 ? 'OK' : 'ZERO_RESULTS',
  results: results.slice(0, MOST_RESULTS),
});

/** Makes a handler for requests about a point. It refuses requests without the key. */
const about = (field: string, answer: (point: Point, fields: Call['fields']) => unknown[]) =>
  withKey(({ fields }) => {
    const point = pointFrom(fields[field]);
    if (!point) return { status: 'INVALID_REQUEST', results: [] };
    // Reached only with a key and a valid point, so a refused request doesn't move the next text
    // search.
    lastPoint = point;
    return found(answer(point, fields));
  });

/**
 * `about` calls this while `places` is being built, so it must be initialised before that.
 */
const withKey = (answer: (call: Call) => unknown) => (call: Call) =>
  call.fields.key ? answer(call) : { status: 'REQUEST_DENIED', results: [] };

function search(text: string) {
  const words = text.split(/\s+/).map(searchFor);
  const fits = (place: string) => words.every((isIn) => isIn(place));
  // A town has no block of its own, hence the empty id.
  const towns = townsAround(lastPoint).map(({ name, point }) => ({
    place_id: '',
    name,
    formatted_address: name,
    geometry: { location: point },
  }));
  // Name and address are matched as one text, so a query can combine a word from each.
  const places = placesAround(lastPoint, SEARCH_RADIUS).filter(({ name, address }) =>
    fits(`${name} ${address}`),
  );
  return found([...towns.filter(({ name }) => fits(name)), ...places.map(rowOf)]);
}

/** The places, addresses and maps of an invented town, which exists around every point. */
export const places: Area = {
  seed: () => void (lastPoint = HOME),
  gets: {
    'maps/api/place/nearbysearch/json': about('location', (point, { radius, type }) =>
      placesAround(point, Math.min(Number(radius) || 1000, 20_000))
        .filter((place) => !type || place.type === type)
        .map(rowOf),
    ),

    'maps/api/place/textsearch/json': withKey(({ fields }) => search(fields.query ?? '')),

    'maps/api/geocode/json': about('latlng', (point) => {
      const { address, point: location } = addressAt(...blockAt(point));
      // The first town is the one that contains the point.
      const [town] = townsAround(point);
      return [
        { formatted_address: address, geometry: { location } },
        { formatted_address: town.name, geometry: { location: town.point } },
      ];
    }),

    'maps/api/place/details/json': withKey(({ fields, headers }) => {
      const [column, row] = (fields.place_id ?? '').split('_').map(Number);
      // Null for a block without a place, even if the id is well formed.
      const place = placeAt(column, row);
      if (!place) return { status: 'NOT_FOUND' };
      // Uses the host that the app has called, so that it finds the portraits at the same address.
      const root = `http://${headers.host}/`;
      return { status: 'OK', result: { ...rowOf(place), ...detailsOf(place, root) } };
    }),

    'maps/api/place/photo': async ({ fields }) => {
      // An unknown name gets the first scene.
      const scene = scenes.find(({ name }) => name === fields.photo_reference) ?? scenes[0];
      return new FileReply(
        'image/jpeg',
        await readFile(new URL(`../${scene.image}`, import.meta.url)),
      );
    },

    'tiles/': async ({ path }) => {
      // 'tiles/16/34351/22197.png' gives 16, 34351 and 22197.
      const [zoom, x, y] = path.match(/\d+/g)!.map(Number);
      // Twice as large, so that the map is sharp on phones.
      const picture = sharp(Buffer.from(drawTile(zoom, x, y)), { density: 144 });
      return new FileReply('image/png', await picture.png({ compressionLevel: 4 }).toBuffer());
    },

    /** The web page about a point, which the app opens in the browser. */
    'maps/place/': ({ path }) => {
      // A comma may arrive encoded and has to be decoded before the text is split.
      const point = pointFrom(decodeURIComponent(path.slice('maps/place/'.length)));
      return new FileReply('text/html; charset=utf-8', placePage(point ?? HOME));
    },
  },
};
