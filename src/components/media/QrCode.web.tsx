/*
 * Draws the code as a single browser SVG path, one view box unit per square, scaled to `size`
 * pixels.
 */
import type { QrCodeProps } from './QrCode';
import { qrPath } from './qrPath';

export function QrCode({ text, label, size }: QrCodeProps) {
  const { path, side } = qrPath(text);
  return (
    <svg
      role="img"
      aria-label={label}
      width={size}
      height={size}
      viewBox={`0 0 ${side} ${side}`}
      shapeRendering="crispEdges"
    >
      <path d={path} />
    </svg>
  );
}
