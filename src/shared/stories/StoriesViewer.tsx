/*
 * Shows pages of stories side by side and turns touches, buttons and keys into steps through them.
 * `useStoryPlace` decides which group and file is shown, `useStoryTouch` moves the row and reports
 * holding, and `Stories` combines both with its own `stopped`. A page pauses while it is held,
 * stopped or not in front, but only `stopped` lasts until the member acts. Steps, touches and
 * deletions clear it through `goOn`.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { Overlay } from '@/components/overlay/Overlay';
import { useFocusWithin } from '@/components/press/useFocusWithin';
import { Colors } from '@/components/theme/Colors';
import { height, width } from '@/components/theme/ScreenSizing';
import { isOnline } from '@/core/connection/socket';
import { useAppInFront, useAppOpen } from '@/core/hooks/useAppInFront';
import { type Id, isSame } from '@/core/records/shape';

import { StoryPage } from './components/StoryPage';
import { StoryZones } from './components/StoryZones';
import { deleteStory } from './requests';
import type { ShownFile, Watchable } from './stories';
import { useStoryPlace } from './useStoryPlace';
import { useStoryTouch } from './useStoryTouch';

interface StoriesViewerProps {
  groups: Watchable[];
  /** The member whose story is shown first. */
  first: Id;
  /** The member who is watching. */
  member: Id | undefined;
  /**
   * Also called when there is nothing further to show, since `useStoryPlace` gets it as its end
   * callback.
   */
  onClose: () => void;
}

/** Shows stories one after another, in the whole window. The viewer is open while it is mounted. */
export const StoriesViewer = (props: StoriesViewerProps) => (
  <Overlay place="sheet" backdrop={Colors.Common_BLACK} label="Stories" onClose={props.onClose}>
    <Stories {...props} />
  </Overlay>
);

function Stories({ groups, first, member, onClose }: StoriesViewerProps) {
  const { pages, ...place } = useStoryPlace(groups, first, onClose);
  const [stopped, setStopped] = useState(false);
  const isOpen = useAppOpen();
  // Otherwise a sound could start when the member comes back, perhaps hours later.
  if (!isOpen && !stopped) setStopped(true);
  const goOn = () => setStopped(false);
  const { view, held, x, handlers } = useStoryTouch({ ...place, onTouch: goOn });
  // Covers short interruptions: the page pauses while this is false and then plays on by itself.
  // When `isOpen` turns false, `stopped` is set instead, and the story waits for a press.
  const inFront = useAppInFront();
  // Keeps the focus in the viewer, so that the arrow keys always work.
  useFocusWithin(view, true);

  // Without `goOn`, the story after a step would open paused if the one before it had been
  // stopped.
  const goOnWith = (act: () => void) => () => {
    goOn();
    act();
  };
  const buttons = {
    previous: goOnWith(place.previous),
    next: goOnWith(place.next),
    stopOrGoOn: () => setStopped(!stopped),
  };
  // Built anew on each render, so that the space bar toggles the current `stopped`. Other keys
  // find no entry and do nothing.
  const keys: Record<string, () => void> = {
    ArrowLeft: buttons.previous,
    ArrowRight: buttons.next,
    ' ': buttons.stopOrGoOn,
  };
  // Doesn't wait for the deletion. The viewer closes at once if the socket is online, and
  // otherwise stays open.
  const remove = (file: ShownFile) => {
    goOn();
    void deleteStory(file);
    if (isOnline()) onClose();
  };

  // A page lies at its slot times the window's width: with a width of 400, slot -1 is at -400. `x`
  // shifts all pages together. The key is the member's id, so a page keeps its state when its slot
  // or its place in the list changes.
  return (
    <View
      ref={view}
      {...handlers}
      tabIndex={-1}
      onKeyDown={({ nativeEvent: { key } }) => keys[key]?.()}
      style={styles.viewer}
    >
      <Animated.View style={[styles.fill, { transform: [{ translateX: x }] }]}>
        {pages.map(({ group, slot, ...state }) => (
          <View
            key={group.user.user_id}
            {...outOfReach(!state.isShown)}
            style={[styles.page, { left: slot * width }]}
          >
            <StoryPage
              {...state}
              group={group}
              paused={held || stopped || !inFront}
              onEnd={place.next}
              onSilenced={() => setStopped(true)}
              onClose={onClose}
              onDelete={isSame(group.user.user_id, member) ? remove : undefined}
            />
          </View>
        ))}
      </Animated.View>
      <StoryZones {...buttons} stopped={stopped} />
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: {
    width,
    height,
    overflow: 'hidden',
    outlineWidth: 0,
    backgroundColor: Colors.Common_BLACK,
    // Otherwise a browser would handle swipes and long presses itself.
    touchAction: 'none',
    userSelect: 'none',
  } as ViewStyle,
  fill: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width },
});
