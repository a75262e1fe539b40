/** "1:05" for 65 seconds; "0:00" for a length that isn't known yet. */
export function playingTime(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

export const twoDigits = (count: number) => String(count).padStart(2, '0');

/** "01:05" for 65 seconds, and "120:00" for two hours, as a running clock shows them. */
export const clockText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;

/**
 * "05:30" for a length that came as "0:05:30", and "1:05:30" for a longer one; "" for what is no length.
 */
export function lengthLabel(length: string): string {
  const parts = length.split(':').map((part) => (part.trim() ? Number(part) : NaN));
  if (parts.length !== 3 || !parts.every(Number.isInteger)) return '';
  const [hours, minutes, seconds] = parts;
  return `${hours > 0 ? `${hours}:` : ''}${twoDigits(minutes)}:${twoDigits(seconds)}`;
}
