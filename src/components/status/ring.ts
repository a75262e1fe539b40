const LINE = 8;

/** The circle of a progress ring, and the length of its filled part. */
export function ringOf(part: number, size: number) {
  const r = (size - LINE) / 2;
  const length = 2 * Math.PI * r;
  const middle = size / 2;
  return {
    circle: { cx: middle, cy: middle, r, fill: 'none', strokeWidth: LINE },
    filled: {
      strokeDasharray: `${length * Math.min(1, Math.max(0, part))} ${length}`,
      transform: `rotate(-90 ${middle} ${middle})`,
    },
  };
}
