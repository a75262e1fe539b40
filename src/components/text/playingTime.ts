/** "1:05" for 65 seconds; "0:00" if the length isn't known yet. */
export function playingTime(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

export const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Minutes and seconds for a countdown: "01:05" for 65 seconds, "120:00" for two hours. */
export const clockText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;

/** Shortens a length from the server: "0:05:30" becomes "05:30", "1:05:30" stays. "" if it is invalid. */
export function lengthLabel(length: string): string {
  const parts = length.split(':').map((part) => (part.trim() ? Number(part) : NaN));
  if (parts.length !== 3 || !parts.every(Number.isInteger)) return '';
  const [hours, minutes, seconds] = parts;
  return `${hours > 0 ? `${hours}:` : ''}${twoDigits(minutes)}:${twoDigits(seconds)}`;
}
