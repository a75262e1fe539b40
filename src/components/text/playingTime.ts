/** "1:05" for 65 seconds; "0:00" for a length that isn't known yet. */
export function playingTime(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

export const twoDigits = (count: number) => String(count).padStart(2, '0');

/** "01:05" for 65 seconds, and "120:00" for two hours, as a running clock shows them. */
export const clockText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
