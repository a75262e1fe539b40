import { toQR } from 'toqr';

/** The dark squares of a QR code as the path of a drawing, and how many of them make up a side. */
export function qrPath(text: string): { path: string; side: number } {
  const squares = toQR(text);
  const side = Math.sqrt(squares.length);
  let path = '';
  squares.forEach((dark, place) => {
    if (dark) path += `M${place % side} ${Math.floor(place / side)}h1v1h-1z`;
  });
  return { path, side };
}
