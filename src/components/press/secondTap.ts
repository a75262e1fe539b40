/** The event of a press. Browsers count quick ones in its `detail`. */
interface Press {
  nativeEvent: { pageX: number; pageY: number; detail?: number };
}

/** Longer than between the two taps of a double one, and farther than between their places. */
const DOUBLE_TAP = { time: 400, distance: 30 };
let last = { time: 0, x: 0, y: 0 };

/**
 * Whether this is the second tap of a double tap. The first may have brought something else to that place,
 * which the second isn't meant for.
 */
export function isSecondTap({ nativeEvent: { pageX: x, pageY: y, detail } }: Press) {
  if (detail !== undefined) return detail > 1;
  const before = last;
  last = { time: Date.now(), x, y };
  return (
    Math.abs(last.time - before.time) < DOUBLE_TAP.time &&
    Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP.distance
  );
}
