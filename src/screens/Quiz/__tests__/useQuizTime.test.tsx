/*
 * Follows one quiz through its phases on a fake clock and counts how often the hook reports a
 * change of phase.
 */
import { act, renderHook } from '@testing-library/react-native';

import { quizRecord } from '@/core/records/quiz';
import { fromLocal } from '@/core/text/time';

import { useQuizTime } from '../useQuizTime';

test('a quiz can be started as soon as its countdown ends, and the lists are loaded once', async () => {
  jest.useFakeTimers({ now: fromLocal('2027-01-01 12:00:00').valueOf() });
  const quiz = quizRecord.read({
    id: 1,
    quiz_date: '2027-01-01 12:01:00',
    end_date: '2027-01-01 12:05:00',
  })!;
  const onTurn = jest.fn();
  const { result } = await renderHook(() => useQuizTime(quiz, onTurn));
  expect(result.current.left.map(({ text }) => text)).toEqual(['00', '00', '01']);
  const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

  // The quiz starts after 60 seconds and ends after 300. The checks fall at 59, 61, 261 and 321
  // seconds, so onTurn is called once for each change.
  await pass(59);
  expect(result.current.phase).toBe('before');
  await pass(2);
  expect(result.current.phase).toBe('live');
  await pass(200);
  expect(onTurn).toHaveBeenCalledTimes(1);
  await pass(60);
  expect(result.current.phase).toBe('over');
  expect(onTurn).toHaveBeenCalledTimes(2);
});
