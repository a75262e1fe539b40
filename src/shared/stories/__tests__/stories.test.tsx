/*
 * Tests the stories from the server's messages to the playing video. The first tests drive
 * `useStories` through a fake chat server and the real store, and the next one drives
 * `useStoryPlace` with changing lists. The last ones press the buttons of `StoryZones`, alone or
 * inside the whole viewer with a fake video player. The fakes are shared modules, so `beforeEach`
 * resets the store, the stored copy and the list of sent messages.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { chatServer } from '@/core/__tests__/chatServer';
import { ManageData } from '@/core/connection/ManageData';
import { openSocket } from '@/core/connection/socket';
import { storage } from '@/core/device/storage';
import { ownProfile } from '@/core/records/people';
import type { PostedStory } from '@/core/records/stories';
import { change, Store } from '@/core/store/Store';
import { phone } from '@/platform/__tests__/fakes/audioPlayer';
import { line, player } from '@/platform/__tests__/fakes/video';
import { soundAlone } from '@/platform/media/soleSound';

import { StoryZones } from '../components/StoryZones';
import { StoriesViewer } from '../StoriesViewer';
import { useStories } from '../useStories';
import { useStoryPlace } from '../useStoryPlace';

// The code under test gets the same fake modules from which `player`, `line` and `phone` are
// imported, so a test can steer and read the very player that the viewer uses.
jest.mock('expo-audio', () => jest.requireActual('@/platform/__tests__/fakes/audioPlayer'));
jest.mock('expo-video', () => jest.requireActual('@/platform/__tests__/fakes/video'));
jest.mock('socket.io-client', () => jest.requireActual('@/core/__tests__/chatServer'));

const ME = 1;
const COPY = `STORIES_POSTS_${ME}`;

/**
 * `file` is a JSON text inside the record, as one entry can hold several files. `_id` is the
 * story's id, while each file has an id of its own.
 */
const entry = (_id: string, ...uris: string[]) => ({
  _id,
  timestamp: 100,
  file: JSON.stringify(uris.map((uri) => ({ uri, id: `of ${uri}`, type: 'image/jpeg' }))),
});
const user = (user_id: number | string) => ({ user_id, fullName: `M${user_id}`, profilePic: '' });
/**
 * Here `data` is a list of entries. In a `story_posted` event it is a single entry.
 */
const group = (member: number | string, ...data: object[]) => ({
  user: user(member),
  story: { data },
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={Store}>{children}</Provider>
);

/**
 * Renders the stories of the feed. `shown` returns them as texts such as "2: b a", and `say` sends an event
 * from the chat server.
 */
async function watching() {
  const { result } = await renderHook(useStories, { wrapper });
  const say = (event: string, payload?: unknown) => act(async () => chatServer.say(event, payload));
  const shown = () =>
    result.current.groups.map(
      ({ user: { user_id }, files }) => `${user_id}: ${files.map(({ uri }) => uri).join(' ')}`,
    );
  return { say, shown, result };
}

// The order matters: the profile and the login id are set before the socket opens, and `sent` is
// emptied last, so that tests don't count what connecting has sent.
beforeEach(async () => {
  Store.dispatch({ type: 'RESET_APP', playload: null });
  await storage.remove([COPY]);
  const data = { profile: { id: ME, full_name: 'Me' } };
  change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', ownProfile.read({ status: 200, data })!);
  ManageData.LoginUserID = ME;
  await openSocket();
  chatServer.accept();
  chatServer.sent = [];
});

test('stored stories are shown until the server sends the current ones, with the member’s own in front', async () => {
  // Older versions stored an empty record for a member without a story.
  await storage.write(COPY, JSON.stringify([{}, group(2, entry('x', 'old'))]));
  const { say, shown } = await watching();
  expect(shown()).toEqual(['2: old']);
  expect(chatServer.sent).toEqual([{ event: 'get_stories', data: { user_id: ME } }]);

  // Covers four cases at once: a file and a group that come twice, a member without stories, the
  // member's own id as a text, and files with a full address. Only "a" is left of group 2, group 3
  // disappears, and "1" moves to the front with "b" and "c".
  const twice = group(2, entry('a', 'a', 'a'));
  const list = [
    twice,
    twice,
    group(3),
    group('1', entry('b', 'b', 'https://elsewhere/d', '//elsewhere/d', 'c')),
  ];
  await say('get_stories_listner', list);
  expect(shown()).toEqual(['1: b c', '2: a']);
  // The copy holds the list as it was sent, with its duplicates, and not the tidied groups that
  // are shown.
  expect(JSON.parse((await storage.read(COPY))!)).toEqual(list);

  // A payload of the wrong shape must leave the shown list as it was.
  for (const odd of [null, 'text', { user: 1 }]) await say('get_stories_listner', odd);
  expect(shown()).toEqual(['1: b c', '2: a']);
});

test('a new story is shown before the older ones of its author, and keeps its own time and id', async () => {
  const { say, shown, result } = await watching();
  await say('get_stories_listner', [group(2, entry('a', 'a')), group(3, entry('b', 'b'))]);
  const posted = (member: number | string, data: object) => ({
    user: user(member),
    story: { data },
  });

  // The event comes twice and names member 2 as a text, yet "c" has to appear once, in the group
  // of the number 2.
  const news = { ...entry('c', 'c'), timestamp: 200 };
  for (let times = 0; times < 2; times++) await say('story_posted', posted('2', news));
  await say('story_posted', posted(4, entry('d', 'd')));
  // The member's own story is ignored when it comes from the socket, so no group 1 is expected
  // below. It enters through the store instead, as "f" does.
  await say('story_posted', posted(ME, entry('e', 'e')));
  await say('story_posted', { user: 5 });
  expect(shown()).toEqual(['2: c a', '3: b', '4: d']);
  expect(result.current.groups[0].files).toMatchObject([
    { storyId: 'c', timestamp: 200 },
    { storyId: 'a', timestamp: 100 },
  ]);

  const own = posted(ME, entry('f', 'f')) as PostedStory;
  await act(async () => change('DASHBOARD_STORY_ADDED_STATE_CHANGE', own));
  expect(shown()[0]).toBe('1: f');
  // The store's entry is emptied once the story has been taken over.
  expect(Store.getState().dashboardReducer.storyAddedByMe).toBeNull();

  chatServer.sent = [];
  await say('story_deleted');
  expect(chatServer.sent).toMatchObject([{ event: 'get_stories' }]);
  // A story that is posted while the new list is still awaited causes one more message to the
  // server.
  await say('story_posted', posted(5, entry('g', 'g')));
  expect(chatServer.sent).toHaveLength(2);
});

test('the shown file stays when the list changes, and the next one follows if it is deleted', async () => {
  const files = (...names: string[]) =>
    names.map((key) => ({ key, uri: key, id: key, type: '', storyId: 1, timestamp: 0 }));
  const [anna, daniel, ruth] = [2, 3, 4].map((id) => (...names: string[]) => ({
    user: user(id),
    files: files(...names),
  }));
  const onEnd = jest.fn();
  const { result, rerender } = await renderHook(
    (groups: ReturnType<typeof anna>[]) => useStoryPlace(groups, 3, onEnd),
    { initialProps: [anna('a'), daniel('b', 'c')] },
  );
  // Gives the shown file and its page's slot, such as "b at 0". The slot counts the turns made and
  // is not an index in the list.
  const shown = () => {
    const page = result.current.pages.find(({ isShown }) => isShown)!;
    return `${page.group.files[page.current].key} at ${page.slot}`;
  };

  await rerender([anna('a'), daniel('newer', 'b', 'c'), ruth('d')]);
  expect(shown()).toBe('b at 0');
  // Daniel's whole group is gone, so the next member takes over his slot.
  await rerender([anna('a'), ruth('d')]);
  expect(shown()).toBe('d at 0');

  // Turning back and on again leads from slot 0 to -1 and back to 0. `next` then goes from "b" to
  // "c" within the group, without a new slot.
  await rerender([anna('a'), daniel('b', 'c')]);
  await act(async () => result.current.turn(-1));
  await act(async () => result.current.turn(1));
  await act(async () => result.current.next());
  expect(shown()).toBe('c at 0');
  await rerender([ruth('d'), anna('a'), daniel('new', 'b', 'c')]);
  expect(shown()).toBe('c at 0');
  // "c" was the last file of its group, so the one before it is shown rather than another member.
  await rerender([ruth('d'), daniel('new', 'b')]);
  expect(shown()).toBe('b at 0');
  await act(async () => result.current.turn(-1));
  expect(shown()).toBe('d at -1');
  // Ruth is first in the list, so there is nothing to turn back to and the slot stays -1.
  await act(async () => result.current.turn(-1));
  expect(shown()).toBe('d at -1');

  await rerender([daniel('b')]);
  expect(shown()).toBe('b at -1');
  // After the last file of the last group, `onEnd` is called. An empty list calls it too, which
  // makes two calls.
  await act(async () => result.current.next());
  expect(onEnd).toHaveBeenCalledTimes(1);
  await rerender([]);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('the screen reader of an iPhone can pause a story, although touches pass through the button', async () => {
  const [previous, next, stopOrGoOn] = [jest.fn(), jest.fn(), jest.fn()];
  await render(<StoryZones {...{ previous, next, stopOrGoOn }} stopped={false} />);
  // Sends the screen reader's own event and not a press, so a button that handled only presses
  // would fail here.
  await fireEvent(screen.getByLabelText('Pause'), 'accessibilityTap');
  expect(stopOrGoOn).toHaveBeenCalledTimes(1);
});

/** Opens a story that consists of a video. */
async function watchVideo() {
  const file = { key: 'a', uri: 'a.mp4', id: 'a', type: 'video/mp4', storyId: 1, timestamp: 0 };
  const groups = [{ user: user(2), files: [file] }];
  await render(
    <OverlayHost>
      <StoriesViewer groups={groups} first={2} member={ME} onClose={jest.fn()} />
    </OverlayHost>,
  );
}

test('a story plays on after a glance at the notifications, but not after the member has left the app', async () => {
  await watchVideo();
  // Each step has its own `act`, so that the viewer renders while the member is away.
  // `player.playing` is read after the return.
  const leaveBy = async (leave: () => void) => {
    for (const step of [leave, phone.returnToApp]) await act(async () => step());
    return player.playing;
  };
  expect(await leaveBy(phone.pullDownNotifications)).toBe(true);
  // Leaving the app has set `stopped`, which the return doesn't clear. The button therefore reads
  // "Play", and pressing it goes on.
  expect(await leaveBy(phone.leaveApp)).toBe(false);
  await fireEvent(screen.getByLabelText('Play'), 'accessibilityTap');
  expect(player.playing).toBe(true);
});

test('one press is enough to go on with a story that the music has paused', async () => {
  // Set before the viewer opens, so that the video begins on a slow line and the test itself
  // completes the loading.
  line.isSlow = true;
  await watchVideo();
  await act(async () => player.load());
  // Another sound takes over, and the viewer has to note this as `stopped`. Otherwise the button
  // would still read "Pause", and the first press would stop the story instead of going on.
  await act(async () => soundAlone({ pause: jest.fn() }));
  expect(player.playing).toBe(false);
  await fireEvent(screen.getByLabelText('Play'), 'accessibilityTap');
  expect(player.playing).toBe(true);
});
