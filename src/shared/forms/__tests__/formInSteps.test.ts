/*
 * Checks that the answers of a form in steps outlast the step that took them: Anna's name is found
 * again after an unmount, while `endLogin` brings back the initial values.
 */
import { act, renderHook } from '@testing-library/react-native';

import { endLogin } from '@/core/connection/session';

import { formInSteps } from '../formInSteps';

test('the answers stay when a step closes, but not for the next member', async () => {
  const { useAnswers } = formInSteps(['Name', 'Town'], { name: '' });
  const answers = async () => (await renderHook(useAnswers)).result.current[0];
  const first = await renderHook(useAnswers);
  await act(() => first.result.current[1]({ name: 'Anna' }));
  await first.unmount();
  expect(await answers()).toEqual({ name: 'Anna' });
  await act(() => endLogin());
  expect(await answers()).toEqual({ name: '' });
});
