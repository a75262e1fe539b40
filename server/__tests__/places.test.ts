/*
 * Checks the town that is computed around a point, at places in both hemispheres, at the origin
 * and close to the 180 degree meridian.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { pointOf, spotOf } from '../places/ground.ts';
import { addressAt, blockAt, placesAround } from '../places/town.ts';

const corners = [
  { lat: 50.1, lng: 8.7 },
  { lat: -33.9, lng: -70.6 },
  { lat: 0, lng: 0 },
  { lat: 69.6, lng: 179.9 },
];

test('there are churches around every point, and their addresses are right', () => {
  for (const here of corners) {
    const churches = placesAround(here, 5000).filter(({ type }) => type === 'church');
    assert.ok(churches.length >= 10, `${churches.length} churches at ${here.lat}`);
    for (const { column, row, address, point } of churches) {
      // Going back from a church's point must give the block and address it was listed with.
      assert.deepEqual(blockAt(point), [column, row]);
      assert.equal(addressAt(...blockAt(point)).address, address);
    }
  }
});

test('a point that is converted to a spot on the ground and back stays the same', () => {
  // The comparison has no tolerance, so rounding errors must not show.
  for (const point of corners) assert.deepEqual(pointOf(spotOf(point)), point);
});
