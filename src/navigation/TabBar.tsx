/*
 * Draws one pressable tab for each route of the tab navigator, with a count of friend requests on
 * one of them. React Navigation passes in the state, the descriptors and the navigation object,
 * while the number of requests comes from the store. A press goes back to the navigator as an
 * event and, unless a listener prevents it, as a navigation. The new state then comes down as
 * props and decides which icon is visible, so the bar keeps no selection of its own.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { BlurView } from 'expo-blur';
import { useRef } from 'react';
import { StyleSheet, Text, View, type ViewInstance, type ViewStyle } from 'react-native';

import { useKeyboardShown } from '@/components/keyboard/useKeyboardShown';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { useStore } from '@/core/store/Store';
import { platformName } from '@/platform/system/device';

import type { TabName } from './tabs';
import { useTabOrder } from './useTabOrder';

/** The icons of each tab. */
const pictures: Record<TabName, [resting: PictureSource, selected: PictureSource]> = {
  TabDashboard: [Pictures.tab_home, Pictures.tab_home_active],
  TabFriends: [ImageAssets.tabFriends, ImageAssets.tabFriendsRed],
  TabBooking: [Pictures.tab_booking_deactive, Pictures.tab_booking_active],
  TabNotification: [Pictures.tab_notification, Pictures.tab_notification_red],
  TabMore: [Pictures.tab_more, Pictures.tab_more],
};

/** The tab bar, which floats over the screens of the tabs. It hides while the keyboard is open. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  // `Number` turns null into 0 and text that isn't a number into NaN. Neither is greater than 0,
  // so no badge appears below.
  const requests = Number(useStore((store) => store.dashboardReducer.totalFriendRequest));
  const typing = useKeyboardShown();
  const bar = useRef<ViewInstance>(null);
  useTabOrder(bar);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // in each render.
  if (typing) return null;

  const press = (key: string, name: string, selected: boolean) => {
    // The event is sent for the selected tab too, so that listeners hear a repeated press. Only
    // the navigation is skipped then, or if a listener has called `preventDefault`.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!selected && !event.defaultPrevented) navigation.navigate(name);
  };

  // The selected screen can restyle the bar by its `tabBarStyle`, which comes last in the list and
  // so wins over `styles.bar`.
  const { options } = descriptors[state.routes[state.index].key];
  return (
    <View ref={bar} role="tablist" style={[styles.bar, options.tabBarStyle as ViewStyle]}>
      <View style={styles.ground}>
        <BlurView tint="light" intensity={100} style={styles.blur} />
      </View>
      {state.routes.map(({ key, name }, index) => {
        const selected = index === state.index;
        // No requests give null and not 0, because `badge && …` would then render the 0 itself,
        // and React Native allows no bare number outside of a `Text`.
        const badge = name === 'TabFriends' && requests > 0 ? requests : null;
        const { title } = descriptors[key].options;
        return (
          <PressArea
            key={key}
            role="tab"
            aria-selected={selected}
            label={badge ? `${title}, ${badge} requests` : title}
            onPress={() => press(key, name, selected)}
            style={styles.tab}
          >
            <TabIcon name={name as TabName} selected={selected} />
            {badge && <Badge count={badge} />}
          </PressArea>
        );
      })}
    </View>
  );
}

/** Draws both icons and hides one of them, so that a press changes them at once. */
function TabIcon({ name, selected }: { name: TabName; selected: boolean }) {
  // Both icons are positioned absolutely and so lie on top of each other. The hidden one has
  // opacity 0 but stays mounted, so its picture needn't load at the moment of the press.
  const [resting, active] = pictures[name];
  return (
    <>
      <View style={[styles.icon, selected && styles.away]}>
        <Icon source={resting} size={ICON} />
      </View>
      <View style={[styles.icon, !selected && styles.away]}>
        <Icon source={active} size={ICON} />
      </View>
    </>
  );
}

/**
 * The circle has a fixed size, so the phone's font scaling is off and a number of three digits,
 * such as 150, gets the smaller font.
 */
function Badge({ count }: { count: number }) {
  return (
    <View style={styles.badge}>
      <Text allowFontScaling={false} style={[styles.count, count > 99 && styles.long]}>
        {count}
      </Text>
    </View>
  );
}

const HEIGHT = 60;
const ICON = 30;
/**
 * The badge's `marginLeft` is 30 / 2 + 7 - 18 = 4 from the middle of the tab. It therefore spans
 * from 4 to 22 and reaches 7 beyond the icon, which ends at 15.
 */
const BADGE = 18;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: platformName === 'ios' ? 0 : edges.bottom,
    left: 0,
    height: HEIGHT,
    margin: platformName === 'ios' ? 18 : 15,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.Bottom_Background_Border,
    borderRadius: HEIGHT / 2,
  },
  // Clips the blur. The tabs are outside of this view, because a browser could scroll them inside of it.
  ground: {
    ...StyleSheet.absoluteFill,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.White_Opacity_50,
    overflow: 'hidden',
  },
  // Larger than the bar, because in some browsers a blur fades out at its edges.
  blur: { position: 'absolute', inset: -HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute' },
  away: { opacity: 0 },
  badge: {
    position: 'absolute',
    top: (HEIGHT - ICON) / 2 - 9,
    left: '50%',
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: ICON / 2 + 7 - BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.Common_Red,
  },
  count: {
    fontFamily: 'RobotoRegular',
    fontSize: 11,
    lineHeight: 12,
    color: Colors.Common_White,
    textAlign: 'center',
  },
  long: { fontSize: 8 },
});
