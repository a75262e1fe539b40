import { toQR } from 'toqr';

/** The black squares of a QR code as an SVG path, and the number of squares in a row. */
export function qrPath(text: string): { path: string; side: number } {
  const squares = toQR(text);
  const side = Math.sqrt(squares.length);
  let path = '';
  squares.forEach((dark, place) => {
    if (dark) path += `M${place % side} ${Math.floor(place / side)}h1v1h-1z`;
  });
  return { path, side };
}
