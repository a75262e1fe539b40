/*
 * Checks with tables of cases which texts count as web addresses, and how far apart two points on
 * the globe are in kilometres.
 */
import { calculateDistance } from '../distance';
import { isValidURL } from '../requestFields';

// The last text has 80,001 characters. A pattern that backtracks heavily would hang on it.
test.each([
  ['https://videos.example.com/watch?v=Kj3_x-9qTzW&t=12', true],
  ['HTTP://EXAMPLE.ORG:8080/a//b~c.mp4#part-2', true],
  ['sub-domain.example.museum', true],
  ['999.0.0.1/film', true],
  ['https://localhost/film', false],
  ['ftp://example.com', false],
  ['-sub.example.com', false],
  ['example.c0m', false],
  ['example.com/?next=https://example.org', false],
  ['https://example.com ', false],
  [`${'a-b.'.repeat(20_000)}!`, false],
])('%.60s is a web address: %s', (text, isAddress) => {
  expect(isValidURL(text)).toBe(isAddress);
});

// The third pair lies across the 180° meridian: 0.2° apart, not 359.8°.
test.each([
  [[10, 76], [10.01, 76.01], 1.5606],
  [[0, 0], [0, 1], 111.1949],
  [[-17, 179.9], [-17, -179.9], 21.267],
  [[50.1, 8.7], [50.1, 8.7], 0],
])('the distance from %j to %j is measured on the globe', (from, to, kilometres) => {
  const [a, b] = [from, to].map(([latitude, longitude]) => ({ latitude, longitude }));
  expect(calculateDistance(a, b)).toBeCloseTo(kilometres, 3);
});
