import { at, blend, canvas, mirrored, type Drawing } from './drawing.mts';
import { amber, box, circle, cream, gold, path, peach, red, white, wine } from './shapes.mts';

const wing = 'M0 68C-38 48 -74 4 -71 -44C-70 -58 -57 -61 -46 -53C-17 -31 0 14 0 68Z';

/** The app's mark: two hands opening to a light, 140 wide and centred on 0, 0. */
export const mark = (
  left = blend(white, cream),
  right = blend(cream, peach),
  light = blend(gold, amber),
) => path(wing, left) + mirrored(path(wing, right)) + circle(0, -46, 19, light);

const ground = (size: number) =>
  box(0, 0, size, size, blend(red, wine, -30)) +
  circle(size * 0.5, size * 0.32, size * 0.44, white, 0.05) +
  circle(size * 0.5, size * 0.32, size * 0.3, white, 0.06);

export const marks: Record<string, Drawing> = {
  icon: canvas(1024, 1024, ground(1024) + at(512, 520, mark(), 4.3), { density: 1 }),
  // Android cuts its own shape out of the middle two thirds.
  adaptive_icon: canvas(1024, 1024, at(512, 520, mark(), 3), { density: 1 }),
  splash_icon: canvas(200, 200, at(100, 102, mark(), 1.2)),
  // The system draws this one in a single colour.
  notification_icon: canvas(24, 24, at(12, 12.2, mark(white, white, white), 0.16), { density: 4 }),
  favicon: canvas(
    48,
    48,
    box(0, 0, 48, 48, blend(red, wine, -30), 11) + at(24, 24.5, mark(), 0.25),
    { density: 2 },
  ),
};
