/*
 * Checks what `useDraft` shows when a form opens again after a save was refused. The hook gives
 * the values, a function that changes them, and one that takes the promise of a save, where false
 * means refused.
 */
import { act, renderHook } from '@testing-library/react-native';

import { endLogin } from '@/core/connection/session';

import { useDraft } from '../useDraft';

const before = { bio: 'Sings', faith: 'Lutheran' };

/** What the form shows when it opens again. */
async function opened(present: typeof before) {
  const { result } = await renderHook(() => useDraft(present, 'About me'));
  return result.current[0];
}

test('a form that opens again shows changes that were refused, unless newer ones were saved elsewhere', async () => {
  const { result } = await renderHook(() => useDraft(before, 'About me'));
  const typed = { bio: 'Sings louder', faith: 'Moravian' };
  await act(() => result.current[1](typed));
  // Left open on purpose, so that the form can be opened again while the save is still running.
  const save = Promise.withResolvers<boolean>();
  const kept = result.current[2](save.promise);

  // The profile already shows the change, and may take it back while the form is open.
  expect(await opened({ ...typed, bio: 'Sings' })).toEqual(typed);
  save.resolve(false);
  await kept;
  expect(await opened(before)).toEqual(typed);
  // Here `bio` no longer has the value that the draft started from, so the newer one wins. `faith`
  // is still "Lutheran" in the profile, so the refused "Moravian" comes back.
  expect(await opened({ ...before, bio: 'Whistles' })).toEqual({
    bio: 'Whistles',
    faith: 'Moravian',
  });
});

test('the next member doesn’t find changes that were refused, even with the same saved values', async () => {
  const { result } = await renderHook(() => useDraft(before, 'About me'));
  await act(() => result.current[1]({ bio: 'Written by Anna' }));
  await result.current[2](Promise.resolve(false));
  expect(await opened(before)).toMatchObject({ bio: 'Written by Anna' });
  await endLogin();
  expect(await opened(before)).toEqual(before);
});
