/*
 * Shows a round button over the feed that opens a short menu of forms, and works out how far the
 * button must rise to keep clear of the first post's counters. The open state belongs to the
 * caller, while the animations are kept here. `useLift` returns a ref for the row of counters, the
 * distance, and a setter that tells whether the feed is at its top; the distance goes to
 * `FloatingMenu` as `lift`, which animates to it. The menu's items are mounted only while it is
 * open, so they start their fade and their back handler anew each time.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View, type ViewInstance } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { height, moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost } from '@/core/records/posts';
import { open } from '@/navigation/open';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { onBack } from '@/platform/back';

interface FloatingMenuProps {
  /** How far it stands above its usual place. */
  lift: number;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

const items = [
  { label: 'Prayer Request', picture: Pictures.float_prayer, route: 'PrayerRequest' },
  { label: 'Help Request', picture: Pictures.float_help, route: 'HelpRequest' },
  { label: 'Testimony', picture: Pictures.float_testimony, route: 'MyTestimony' },
  { label: 'Post', picture: Pictures.float_post, route: 'CreatePost' },
] as const;

/** The round button above the tab bar, and what it offers to write. */
export function FloatingMenu({ lift, isOpen, setOpen }: FloatingMenuProps) {
  const button = useRef<ViewInstance>(null);
  // Created in a state initializer, so that one animated value lasts through all renders and a new
  // lift starts from where the button is.
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Upwards is negative in `translateY`, so a lift of 52 moves the button to -52.
    Animated.timing(offset, { toValue: -lift, duration: 160, useNativeDriver: true }).start();
  }, [offset, lift]);
  // Focus goes back to the button because the items, one of which may have had it, are unmounted
  // by the closing.
  const close = useCallback(() => {
    setOpen(false);
    button.current?.focus();
  }, [setOpen]);
  // With "box-none" the wrapper itself takes no touches, so the space beside the button and the
  // items still belongs to the feed.
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.place, { transform: [{ translateY: offset }] }]}
    >
      <PressArea
        ref={button}
        label={isOpen ? 'Close menu' : 'Write something'}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.button}
      >
        <Icon
          source={isOpen ? Pictures.floating_close : Pictures.floatingplus}
          size={isOpen ? 24 : 28}
        />
      </PressArea>
      {isOpen && <Items close={close} />}
    </Animated.View>
  );
}

/**
 * How far the button is lifted as the feed opens: onto the first post's picture, where it would cover the
 * counts and buttons below that.
 */
export function useLift(first: FeedPost | undefined) {
  // The caller has to attach this to the counters of the first post; while it is null, nothing is
  // measured and the lift stays as it was.
  const counters = useRef<ViewInstance>(null);
  const [lift, setLift] = useState(0);
  const [atTop, setAtTop] = useState(true);
  // A first post without files counts like no post at all, as there is no picture to move onto.
  // The effect depends on the id and not on the post, so a new like doesn't measure again.
  const id = first?.files.length ? first.id : undefined;
  useEffect(() => {
    if (id === undefined) return setLift(0);
    counters.current?.measureInWindow((_x, y, _width, rowHeight) => {
      // The distance from the usual bottom of the button up to the top of the counters. Take a
      // height of 800, a tab bar space of 60, counters at 700 and rows of 30: `top` is 40, and 40
      // - 60 is less than 56, so the button would cover them. The lift is 40 + 12 = 52, which puts
      // its bottom at 688, 12 above the counters. If `top` is 0 or less, the counters are below
      // the button's bottom edge and it stays.
      const top = height - y - TAB_BAR_SPACE;
      // The buttons take a row of about the same height.
      const covers = top > 0 && top - 2 * rowHeight < BUTTON;
      setLift(covers ? top + GAP : 0);
    });
  }, [id]);
  // Away from the top the button returns to its usual place, but the measured lift is kept and
  // applies again once the feed is back there.
  return { counters, lift: atTop ? lift : 0, setAtTop };
}

function Items({ close }: { close: () => void }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 160, useNativeDriver: true }).start();
  }, [shown]);
  // What `onBack` returns becomes the effect's cleanup. As `close` is memoized, the handler is
  // registered again only if `setOpen` changes.
  useEffect(
    () =>
      onBack(() => {
        close();
        return true;
      }),
    [close],
  );
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });

  return (
    <Animated.View style={[styles.items, { opacity: shown, transform: [{ translateY: rise }] }]}>
      {items.map(({ label, picture, route }) => (
        <PressArea
          key={route}
          onPress={() => {
            // Closed first, so that the menu isn't still open when the member comes back from the
            // form.
            close();
            open(route);
          }}
          style={styles.item}
        >
          <Text style={CommonStyle.fontMedium14White}>{label}</Text>
          <View style={styles.itemButton}>
            <Icon source={picture} size={20} color={Colors.Common_White} />
          </View>
        </PressArea>
      ))}
    </Animated.View>
  );
}

/**
 * An item's circle is 40 wide and the button 56, so the items get a right margin of (56 - 40) / 2
 * = 8, which puts the circles on the button's centre line.
 */
const BUTTON = 56;
const GAP = 12;
const ITEM = 40;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: moderateScale(18),
    bottom: TAB_BAR_SPACE,
    // The Tab key comes from the button to what it offers.
    flexDirection: 'column-reverse',
    alignItems: 'flex-end',
  },
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: Colors.Common_Red,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  items: { alignItems: 'flex-end', gap: 4, marginBottom: 12, marginRight: (BUTTON - ITEM) / 2 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  itemButton: {
    width: ITEM,
    height: ITEM,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ITEM / 2,
    backgroundColor: Colors.Common_Red,
  },
});
