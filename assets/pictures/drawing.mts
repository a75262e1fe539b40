import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** One picture file: its size in pixels and what is drawn on it; several frames make an animation. */
export type Drawing = {
  width: number;
  height: number;
  frames: string[];
  ending: 'png' | 'jpg' | 'gif';
};

export type Weight = 'regular' | 'bold' | 'fill' | 'duotone';

/**
 * A gradient is named by what it looks like (`blend('#C73C14', '#6A1113', 45)` turns by 45 degrees
 * from top to bottom), and `canvas` defines every gradient that its content names.
 */
export const blend = (from: string, to: string, turn = 0) =>
  `url(#blend_${from.slice(1)}_${to.slice(1)}_${turn})`;

function gradients(content: string) {
  const names = new Set(content.match(/blend_[0-9A-Fa-f]+_[0-9A-Fa-f]+_-?\d+/g));
  return [...names].map((name) => {
    const [, from, to, turn] = name.split('_');
    return (
      `<linearGradient id="${name}" x2="0" y2="1" gradientTransform="rotate(${turn} .5 .5)">` +
      `${stop(0, from!)}${stop(1, to!)}</linearGradient>`
    );
  });
}

// Eight digits carry the opacity, which the gradient's stops want by itself.
const stop = (offset: number, colour: string) =>
  `<stop offset="${offset}" stop-color="#${colour.slice(0, 6)}" stop-opacity="${
    parseInt(colour.slice(6) || 'ff', 16) / 255
  }"/>`;

/** A drawing `width` by `height` points large, made for screens with `density` pixels to the point. */
export function canvas(
  width: number,
  height: number,
  content: string | string[],
  { density = 3, ending = 'png' }: { density?: number; ending?: Drawing['ending'] } = {},
): Drawing {
  const size = { width: Math.round(width * density), height: Math.round(height * density) };
  const frames = [content].flat().map((frame) => {
    const defs = gradients(frame).join('');
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" ` +
      `viewBox="0 0 ${width} ${height}"><defs>${defs}</defs>${frame}</svg>`
    );
  });
  return { ...size, frames, ending };
}

/** Places a shape that is drawn around 0, 0. */
export const at = (x: number, y: number, shape: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape}</g>`;

export const faded = (opacity: number, shape: string) => `<g opacity="${opacity}">${shape}</g>`;

/** Mirrors a shape left to right. */
export const mirrored = (shape: string) => `<g transform="scale(-1 1)">${shape}</g>`;

/**
 * A glyph of the icon set, `size` wide and centred on 0, 0. The second tone of a duotone glyph is
 * filled with `accent`.
 */
export function glyph(
  name: string,
  size: number,
  colour: string,
  weight: Weight = 'fill',
  accent = colour,
) {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const address = import.meta.resolve(`@phosphor-icons/core/${weight}/${file}.svg`);
  const svg = readFileSync(fileURLToPath(address), 'utf8');
  const paths = svg
    .slice(svg.indexOf('>') + 1, svg.lastIndexOf('<'))
    .replaceAll('opacity="0.2"', accent === colour ? 'opacity="0.25"' : `fill="${accent}"`);
  return `<g fill="${colour}" transform="scale(${size / 256}) translate(-128 -128)">${paths}</g>`;
}
