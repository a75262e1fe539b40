/**
 * Functions for drawing. Each returns a part of a picture as SVG text. Pass the parts to `picture`, from back to
 * front.
 */

export function picture(width: number, height: number, ...parts: string[]): string {
  const body = parts.join('');
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}"><defs>${gradientsOf(body)}</defs>${body}</svg>`
  );
}

/** Colour gradients that fill a shape. Colours are written as #rrggbb or #rrggbbaa. */
export const down = (...colours: string[]) => paint('down', colours);
export const across = (...colours: string[]) => paint('across', colours);
export const outward = (...colours: string[]) => paint('outward', colours);

/** A paint's name holds its colours, so that a piece carries no definitions along. */
const paint = (kind: string, colours: string[]) =>
  `url(#${kind}${colours.join('').replaceAll('#', '-')})`;

function gradientsOf(body: string): string {
  const names = new Set(body.match(/(?<=url\(#)(down|across|outward)[-\da-f]+/g));
  return [...names].map(gradient).join('');
}

function gradient(name: string): string {
  const [kind, ...colours] = name.split('-');
  const stops = colours
    .map((colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="#${colour}"/>`)
    .join('');
  if (kind === 'outward') return `<radialGradient id="${name}">${stops}</radialGradient>`;
  const end = kind === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"';
  return `<linearGradient id="${name}" ${end}>${stops}</linearGradient>`;
}

export const rect = (x: number, y: number, w: number, h: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const disc = (x: number, y: number, r: number, fill: string) => oval(x, y, r, r, fill);

export const path = (d: string, fill: string) =>
  `<path d="${d}" fill="${fill}" fill-rule="evenodd"/>`;

export const stroke = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" ` +
  'stroke-linecap="round" stroke-linejoin="round"/>';

/** Places pieces that were drawn around their own origin. */
export const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;

export const turned = (degrees: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees})">${parts.join('')}</g>`;

export const mirrored = (...parts: string[]) => `<g transform="scale(-1 1)">${parts.join('')}</g>`;

export const faint = (opacity: number, ...parts: string[]) =>
  `<g opacity="${opacity}">${parts.join('')}</g>`;

export const glow = (x: number, y: number, r: number, colour: string, strength = 'cc') =>
  disc(x, y, r, outward(colour + strength, colour + '40', colour + '00'));

/** `count` pieces, each drawn with its number. */
export const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** The same numbers from 0 to 1 on every run, so that a picture never changes by itself. */
export function chance(seed: number): () => number {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
