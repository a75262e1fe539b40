import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type ViewInstance } from 'react-native';

import { FLOATING_BUTTON, FloatingMenu } from '@/components/overlay/FloatingMenu';
import { Pictures } from '@/components/picture/ImageAssets';
import { height } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { open } from '@/navigation/open';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { useNativeDriver } from '@/platform/screen/animation';

interface WritingMenuProps {
  /** How far the button is above its usual place. */
  lift: number;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

const offers = [
  {
    label: 'Prayer Request',
    picture: Pictures.float_prayer,
    onPress: () => open('PrayerRequest'),
  },
  { label: 'Help Request', picture: Pictures.float_help, onPress: () => open('HelpRequest') },
  { label: 'Testimony', picture: Pictures.float_testimony, onPress: () => open('MyTestimony') },
  { label: 'Post', picture: Pictures.float_post, onPress: () => open('CreatePost') },
];

/** The round button above the tab bar, with a menu of forms to write something. */
export function WritingMenu({ lift, ...menu }: WritingMenuProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(offset, { toValue: -lift, duration: 160, useNativeDriver }).start();
  }, [offset, lift]);
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, { transform: [{ translateY: offset }] }]}
    >
      <FloatingMenu label="Write something" offers={offers} bottom={TAB_BAR_SPACE} {...menu} />
    </Animated.View>
  );
}

/**
 * How far the button is above its usual place when the feed opens. There it would often cover the counts or
 * buttons of the first post, so it moves up onto the picture of the post.
 */
export function useLift(first: FeedPost | undefined) {
  const counters = useRef<ViewInstance>(null);
  const [lift, setLift] = useState(0);
  const [atTop, setAtTop] = useState(true);
  const id = first?.files.length ? first.id : undefined;
  useEffect(() => {
    if (id === undefined) return setLift(0);
    counters.current?.measureInWindow((_x, y, _width, rowHeight) => {
      const top = height - y - TAB_BAR_SPACE;
      // The buttons take a row of about the same height.
      const covers = top > 0 && top - 2 * rowHeight < FLOATING_BUTTON;
      setLift(covers ? top + GAP : 0);
    });
  }, [id]);
  return { counters, lift: atTop ? lift : 0, setAtTop };
}

const GAP = 12;
