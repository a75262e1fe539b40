/*
 * Checks that the screen stays on as long as at least one activity still needs it. The tests begin
 * and end activities, let pending promises run with settled, and then read the state of the fake
 * screen.
 */
import { AppState } from 'react-native';

import { awakeDuring, stayAwake } from '../screen/awake';
import { screen } from './fakes/keepAwake';

jest.mock('expo-keep-awake', () => jest.requireActual('./fakes/keepAwake'));

const settled = () => new Promise(setImmediate);
const listen = jest.spyOn(AppState, 'addEventListener');
const comeToFront = () => {
  AppState.currentState = 'active';
  // Reaches only listeners that were added after the spy was set.
  listen.mock.calls.forEach(([, listener]) => (listener as (state: string) => void)('active'));
};

test('the screen stays on until the last of several activities has ended', async () => {
  const first = stayAwake();
  const second = stayAwake();
  first();
  // Ending the same activity twice must count once, or it would also end the second one, which
  // still runs.
  first();
  await settled();
  expect(screen.staysOn).toBe(true);
  await expect(awakeDuring(() => Promise.reject(new Error('Lost')))).rejects.toThrow('Lost');
  await settled();
  expect(screen.staysOn).toBe(true);
  second();
  await settled();
  expect(screen.staysOn).toBe(false);
});

test('it also stays on after a pause of no length, and in the new window of an Android phone', async () => {
  stayAwake()();
  const end = stayAwake();
  await settled();
  expect(screen.staysOn).toBe(true);
  screen.renew();
  comeToFront();
  await settled();
  expect(screen.staysOn).toBe(true);
  end();
  await settled();
  expect(screen.staysOn).toBe(false);
});
