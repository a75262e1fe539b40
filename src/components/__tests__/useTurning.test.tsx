/*
 * Counts how often `useTurning` asks for another page within its four seconds, while the person is
 * busy with the pages, the app is in the background or less motion is wanted. `turning` starts a
 * hook with its own counter, and `turns` measures one span at a time.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, AppState } from 'react-native';

import { useTurning } from '../list/useTurning';

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

async function turning(lessMotion: boolean) {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(lessMotion);
  const turn = jest.fn();
  const { result } = await renderHook(() => useTurning({ seconds: 4, page: 0, turn }));
  const turns = async () => {
    // Earlier calls are forgotten, so the result covers just these four seconds.
    turn.mockClear();
    await act(() => jest.advanceTimersByTime(4000));
    return turn.mock.calls.length;
  };
  // The handlers are those of this moment, and the tests go on using them after later turns.
  return { view: result.current, turns };
}

test('pages change by themselves, except while the person touches them, points at them or has the focus in them', async () => {
  const { view, turns } = await turning(false);
  expect(await turns()).toBe(1);
  for (const [begin, end] of [
    [view.onTouchStart, view.onTouchEnd],
    [view.onPointerEnter, view.onPointerLeave],
    [view.onFocus, view.onBlur],
  ]) {
    begin();
    expect(await turns()).toBe(0);
    end();
    expect(await turns()).toBe(1);
  }
});

test('pages don’t change by themselves in the background, or if the person wants less motion', async () => {
  const moving = await turning(false);
  // No event is sent, only `currentState` changes, so the hook has to look at it when a turn is
  // due.
  AppState.currentState = 'background';
  expect(await moving.turns()).toBe(0);
  AppState.currentState = 'active';
  expect(await (await turning(true)).turns()).toBe(0);
});
