/*
 * Checks how quiz data is stored and shared between screens when answers come late, out of order
 * or empty. Requests are mocked, and each entry in answers settles the request with that index, in
 * the order of asking, so a test decides when each one arrives.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { holdAnswers } from '@/core/__tests__/heldAnswers';
import { useStored } from '@/core/hooks/useStored';
import { Store } from '@/core/store/Store';

import { getChapters, getQuizLeaderboard, getVerses } from '../data';

jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));
// Lets the hook run without a navigator. The factory loads React itself because Jest moves mocks
// above the imports.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: jest.requireActual('react').useEffect,
}));

let answers: ReturnType<typeof holdAnswers>;

// All tests share one store, so it is reset, and the indexes of the answers start at 0 again.
beforeEach(() => {
  Store.dispatch({ type: 'RESET_APP' });
  answers = holdAnswers(act);
});

const board = (name: string) => [{ rank: 1, name, profile_image: '' }];
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={Store}>{children}</Provider>
);

test('the answer for one quiz is never shown for another one', async () => {
  const open = (id: number) => renderHook(() => useStored(getQuizLeaderboard, id), { wrapper });
  const first = await open(1);
  await answers[0](board('Anna'));
  expect(first.result.current.value).toEqual(board('Anna'));

  void getQuizLeaderboard(2);
  // A screen that opens now waits for the same answer.
  const second = await open(2);
  expect(second.result.current.value).toBeNull();
  void getQuizLeaderboard(3);
  // Quiz 3 is answered before quiz 2, against the order of asking.
  await answers[2](board('Ruth'));
  await answers[1](board('Daniel'));
  // One request per quiz. A fourth would mean that the second screen had asked again instead of
  // waiting.
  expect(answers).toHaveLength(3);
  expect(getQuizLeaderboard.known(3)).toEqual(board('Ruth'));
  // Each screen keeps its own, whatever else is asked for.
  expect(second.result.current.value).toEqual(board('Daniel'));
  expect(first.result.current.value).toEqual(board('Anna'));
});

test('an empty answer changes nothing, except that a chapter may have no verses', async () => {
  const chapters = [{ id: 1, chapter_name: 'Ruth 1' }];
  void getChapters(8);
  await answers[0](chapters);
  void getChapters(8);
  await answers[1]('');
  expect(getChapters.known(8)).toEqual(chapters);
  void getChapters(8);
  await answers[2]([], { status: 1 });
  expect(getChapters.known(8)).toEqual(chapters);
  void getVerses(1);
  await answers[3]();
  expect(getVerses.known(1)).toEqual([]);
});
