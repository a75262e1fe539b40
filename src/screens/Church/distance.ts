/*
 * Measures how far apart two points given in degrees are, with the haversine formula on a sphere.
 */
import type { Point } from '@/platform/system/location';

const EARTH_RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance between two points in kilometres, in a straight line. */
export function calculateDistance(from: Point, to: Point): number {
  const south = Math.sin(radians(to.latitude - from.latitude) / 2);
  const east = Math.sin(radians(to.longitude - from.longitude) / 2);
  const cosines = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  // Runs from 0 for equal points to 1 for opposite ones. One degree of latitude gives about 111
  // km.
  const a = south ** 2 + cosines * east ** 2;
  return 2 * EARTH_RADIUS * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
