/** How bright a colour is for the eye, from 0 to 1. A transparent colour is laid over the ground. */
function brightness(color: string, ground = color) {
  const parts = (text: string) =>
    text.startsWith('#')
      ? text.match(/\w\w/g)!.map((part) => parseInt(part, 16))
      : text.match(/[\d.]+/g)!.map(Number);
  const [below, above] = [parts(ground), parts(color)];
  const opacity = above[3] ?? 1;
  const [red, green, blue] = below
    .map((part, place) => (part * (1 - opacity) + above[place] * opacity) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The contrast between a text and its background. Small texts need at least 4.5. */
export function contrast(color: string, ground: string): number {
  const [darker, brighter] = [brightness(color, ground), brightness(ground)].sort(
    (one, other) => one - other,
  );
  return (brighter + 0.05) / (darker + 0.05);
}
