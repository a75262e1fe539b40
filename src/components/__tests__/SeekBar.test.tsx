/*
 * Sends the slider's native events to SeekBar in fake time. Both callbacks write to one log,
 * booleans for holding and numbers for seeking, so that their order is checked along with their
 * values.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { SeekBar } from '../media/SeekBar';

type Report = ['SlidingStart' | 'ValueChange' | 'SlidingComplete', number];

// An iPhone ends the touch when it notices that the knob is dragged, and then reports a new start.
const noticed: Report[] = [
  ['SlidingComplete', 68],
  ['ValueChange', 69],
  ['SlidingStart', 69],
];

test('the position changes once, when the person lets go of the knob, and at each step of a screen reader', async () => {
  jest.useFakeTimers();
  const log: unknown[] = [];
  await render(
    <SeekBar
      seconds={60}
      length={240}
      onSeek={(to) => log.push(to)}
      onHeld={(isHeld) => log.push(isHeld)}
    />,
  );
  const report = async (reports: Report[]) => {
    const slider = screen.getByLabelText('Position');
    for (const [event, value] of reports) {
      await fireEvent(slider, `RNCSlider${event}`, { nativeEvent: { value } });
    }
    // Events of one batch come with no time between them; this then lets short timers run. An end
    // and a new start in one batch can thus count as a single drag.
    await act(() => jest.advanceTimersByTimeAsync(1));
  };
  await report([['SlidingStart', 60]]);
  if (Platform.OS === 'ios') await report(noticed);
  expect(log).toEqual([true]);
  await report([['ValueChange', 120]]);
  await report([['SlidingComplete', 120]]);
  // The `true` is still from the first check, which left the log as it was; `splice(0)` empties
  // it.
  expect(log.splice(0)).toEqual([true, 120, false]);
  // A change without a start is a screen reader's step and seeks at once.
  await report([['ValueChange', 132]]);
  expect(log.splice(0)).toEqual([132]);
  if (Platform.OS !== 'ios') return;
  // A drag that begins beside the knob.
  await report([
    ['ValueChange', 180],
    ['SlidingStart', 132],
  ]);
  // The 180 came before its start, yet no seek is expected while the knob is held.
  expect(log).toEqual([true]);
});
