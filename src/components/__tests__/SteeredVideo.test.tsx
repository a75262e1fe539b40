/*
 * Renders the film under a hand-made navigation object, so that the test can cover and uncover its
 * screen without a navigator. The modules `expo-audio` and `expo-video` are replaced by fakes, and
 * the shared fake `player` tells whether the film plays. The film first comes back by itself, then
 * loses its turn to another sound, and at last is started by hand.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { player } from '@/platform/__tests__/fakes/video';
import { soundAlone } from '@/platform/media/soleSound';

import { SteeredVideo } from '../media/SteeredVideo';

jest.mock('expo-audio', () => jest.requireActual('@/platform/__tests__/fakes/audioPlayer'));
jest.mock('expo-video', () => jest.requireActual('@/platform/__tests__/fakes/video'));

/** The screen of the film, which another one can cover. */
function filmScreen() {
  // The name of the event is ignored, so a listener for either focus or blur is called at each
  // change.
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const focus = (now: boolean) =>
    act(async () => {
      // The flag has to change before the listeners run, because one that asks `isFocused()` must
      // get the new answer.
      isFocused = now;
      listeners.forEach((listener) => listener());
    });
  return { navigation: navigation as unknown as NavigationProp<ParamListBase>, focus };
}

test('a film goes on when its screen is shown again, unless another sound has paused it', async () => {
  jest.useFakeTimers();
  const { navigation, focus } = filmScreen();
  await render(
    <NavigationContext.Provider value={navigation}>
      <SteeredVideo uri="film.mp4" title="Film" isFull={false} onTurn={jest.fn()} />
    </NavigationContext.Provider>,
  );
  const comeBack = async () => {
    await focus(false);
    expect(player.playing).toBe(false);
    await focus(true);
    return player.playing;
  };
  expect(await comeBack()).toBe(true);
  // This sound takes over from the film. Such a pause isn't undone when the screen comes back,
  // only by pressing Play.
  await act(async () => soundAlone({ pause: jest.fn() }));
  expect(await comeBack()).toBe(false);
  await fireEvent.press(screen.getByLabelText('Play'));
  expect(player.playing).toBe(true);
});
