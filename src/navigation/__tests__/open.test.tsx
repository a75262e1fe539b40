/*
 * Runs the functions of `open` against a real native stack with three blank screens and compares
 * the resulting routes. Each test starts with a newly drawn navigation that shows Login, and
 * reaches it through the shared `navigationRef`. Names and parameters show which screens are open,
 * while keys show whether a screen is still the same one or a new one. Each step is wrapped in
 * `act`, so that the navigator has taken over the new state before the routes are read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import {
  closeScreen,
  goBack,
  holdNavigation,
  navigationRef,
  open,
  openAbove,
  openAnew,
  openFrom,
  push,
  replaceScreen,
} from '../open';
import { subjectOf } from '../options';

const Stack = createNativeStackNavigator();
const Blank = () => null;
/**
 * The first name is the stack's initial route, which is why each expected stack begins with Login.
 */
const names = ['Login', 'PostDetail', 'FriendsProfileMain'] as const;

/** The open routes from bottom to top. `is` contains the name and the parameters. */
const routes = () =>
  navigationRef.getRootState()!.routes.map(({ key, name, params }) => ({
    key,
    is: [name, ...Object.values(params ?? {})].join(' '),
  }));
/**
 * Parameters are joined as text, so the post ids 5 and '5' look alike here.
 */
const stack = () => routes().map(({ is }) => is);

const draw = () =>
  render(
    <NavigationContainer ref={holdNavigation}>
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} getId={subjectOf(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
let drawn: Awaited<ReturnType<typeof draw>>;
beforeEach(async () => {
  drawn = await draw();
});

test('screens open even if Android draws the app again before it removes the old one', async () => {
  const old = drawn;
  await draw();
  // The old container's cleanup runs after the new one has taken the ref. It must leave the ref
  // alone, or `open` would find no navigation and do nothing.
  await old.unmount();
  await act(async () => open('PostDetail', { post_id: 5 }));
  expect(stack()).toEqual(['Login', 'PostDetail 5']);
});

test('the same profile can be open several times, and Back closes one at a time', async () => {
  const anna = { user_id: 1 };
  await act(async () => push('FriendsProfileMain', anna));
  await act(async () => push('FriendsProfileMain', { user_id: 2 }));
  // Only the top screen is compared with the new one. Profile 1 is open further below, so it opens
  // a second time.
  await act(async () => push('FriendsProfileMain', anna));
  const profiles = [1, 2, 1].map((id) => `FriendsProfileMain ${id}`);
  expect(stack()).toEqual(['Login', ...profiles]);
  await act(async () => void goBack());
  expect(stack()).toEqual(['Login', ...profiles.slice(0, 2)]);
  const [, first] = routes();
  // Profile 2 covers the first one, so the result is false and only the screen below it goes.
  await act(async () => void expect(closeScreen(first)).toBe(false));
  expect(stack()).toEqual(['Login', profiles[1]]);
});

test('`replaceScreen` replaces a covered screen, but not one that has been closed', async () => {
  await act(async () => push('FriendsProfileMain', { user_id: 1 }));
  await act(async () => push('FriendsProfileMain', { user_id: 2 }));
  const [, first] = routes();
  await act(async () => replaceScreen(first, 'PostDetail', { post_id: 5 }));
  // The first call has removed the key of `first` from the stack, so this one finds nothing to
  // replace.
  await act(async () => replaceScreen(first, 'PostDetail', { post_id: 6 }));
  expect(stack()).toEqual(['Login', 'PostDetail 5', 'FriendsProfileMain 2']);
});

test('`openFrom` opens a screen below those that have covered the given one since', async () => {
  const [login] = routes();
  await act(async () => openFrom(login, 'FriendsProfileMain', { user_id: 1 }));
  const [, form] = routes();
  await act(async () => openFrom(login, 'PostDetail', { post_id: 5 }));
  expect(stack()).toEqual(['Login', 'PostDetail 5', 'FriendsProfileMain 1']);

  // The way back to a screen that is open already closes the form.
  await act(async () => push('FriendsProfileMain', { user_id: 2 }));
  // Below and including the form, the stack is Login, post 5, profile 1. Post 5 has the route that
  // is to open, so it and the form above it give way to post 6, while profile 2 stays on top.
  await act(async () => openFrom(form, 'PostDetail', { post_id: 6 }));
  expect(stack()).toEqual(['Login', 'PostDetail 6', 'FriendsProfileMain 2']);
  // The form was closed by the previous call, so its key is no longer found and nothing opens.
  await act(async () => openFrom(form, 'PostDetail', { post_id: 7 }));
  expect(stack()).toEqual(['Login', 'PostDetail 6', 'FriendsProfileMain 2']);
});

test('`open` returns to a post that is open already, and `openAnew` replaces it by a new screen', async () => {
  await act(async () => open('PostDetail', { post_id: 5 }));
  const [, post] = routes();
  await act(async () => open('PostDetail', { post_id: 6 }));
  // An id from a link or a push message can be text. It has to lead to the same post as the
  // number, and closes post 6 above it.
  await act(async () => open('PostDetail', { post_id: '5' }));
  expect(stack()).toEqual(['Login', 'PostDetail 5']);
  expect(routes()[1].key).toBe(post.key);

  await act(async () => openAnew('PostDetail', { post_id: 5 }));
  expect(stack()).toEqual(['Login', 'PostDetail 5']);
  // The stack looks the same as before, so only the new key proves that the screen was replaced.
  expect(routes()[1].key).not.toBe(post.key);
});

test('what `openAbove` has covered stays open, whatever is opened above it', async () => {
  await act(async () => open('PostDetail', { post_id: 5 }));
  await act(async () => push('FriendsProfileMain', { user_id: 1 }));
  const before = routes();
  await act(async () => openAbove('PostDetail', { post_id: 6 }));
  // Post 5 is open at place 1, but the highest covered screen is at place 2. Returning would close
  // that one, so a second post 5 takes the place of post 6.
  await act(async () => open('PostDetail', { post_id: '5' }));
  expect(stack()).toEqual(['Login', 'PostDetail 5', 'FriendsProfileMain 1', 'PostDetail 5']);
  // This profile is itself the highest covered screen. Returning to it closes only what lies
  // above, and the stack is as it was.
  await act(async () => open('FriendsProfileMain', { user_id: 1 }));
  expect(routes()).toEqual(before);
});

test('a late answer closes nothing that `openAbove` has covered', async () => {
  await act(async () => open('PostDetail', { post_id: 5 }));
  await act(async () => push('FriendsProfileMain', { user_id: 1 }));
  const covered = routes();
  await act(async () => openAbove('FriendsProfileMain', { user_id: 2 }));
  const form = routes().at(-1)!;
  await act(async () => push('FriendsProfileMain', { user_id: 3 }));
  // Post 5 has the same route but lies below the covered profile 1, so it isn't reused. Post 6
  // goes between the form and profile 3.
  await act(async () => openFrom(form, 'PostDetail', { post_id: 6 }));
  expect(routes().slice(0, 3)).toEqual(covered);
  expect(stack().slice(3)).toEqual([
    'FriendsProfileMain 2',
    'PostDetail 6',
    'FriendsProfileMain 3',
  ]);
});

test('push messages about the same posts don’t open more and more screens', async () => {
  await act(async () => push('FriendsProfileMain', { user_id: 1 }));
  // The second 5 returns to the open post and closes the 6 above it, which the last message then
  // opens again. The stack never holds more than two posts.
  for (const post_id of [5, 6, 5, 6]) await act(async () => openAbove('PostDetail', { post_id }));
  const posts = ['PostDetail 5', 'PostDetail 6'];
  expect(stack()).toEqual(['Login', 'FriendsProfileMain 1', ...posts]);
});
