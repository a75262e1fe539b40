/** "1:05" for 65 seconds; "0:00" for a length that isn't known yet. */
export function playingTime(seconds: number): string {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0;
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
