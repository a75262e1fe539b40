/** The event of a press. In browsers, `detail` counts quick presses. */
interface Press {
  nativeEvent: { pageX: number; pageY: number; detail?: number };
}

/** The longest time (in ms) and distance between the two taps of a double tap. */
const DOUBLE_TAP = { time: 400, distance: 30 };
let last = { time: -Infinity, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap. Ignore it if the first half may have moved another
 * button to that place.
 */
export function isSecondTap({ nativeEvent: { pageX: x, pageY: y, detail } }: Press) {
  if (detail !== undefined) return detail > 1;
  const before = last;
  last = { time: performance.now(), x, y };
  return (
    last.time - before.time < DOUBLE_TAP.time &&
    Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance
  );
}
