/*
 * Checks that uploads which existed before a form was sent aren't taken as proof that the lost
 * form was accepted.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useAddOnce } from '../useAddOnce';

jest.mock('@/core/connection/request', () => ({ ask: async () => ({ kind: 'noAnswer' }) }));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));

test('a form that got lost doesn’t count as accepted because of older uploads that are like it', async () => {
  const older: Record<string, number[]> = { singer: [1], dancer: [2] };
  const { result } = await renderHook(() =>
    useAddOnce(async ({ talent }) => older[String(talent)], 'Published without your changes.'),
  );
  // The second form needs its own list of older ids: compared with the singer's [1], the dancer's
  // 2 would look new.
  for (const talent of ['singer', 'dancer']) {
    const answer = await act(() => result.current.submit('api/AddTalent', { talent }));
    expect(answer).toEqual({ kind: 'noAnswer' });
  }
});
