import {
  createNavigatorFactory,
  StackRouter,
  useIsFocused,
  useNavigationBuilder,
  useNavigationState,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { Later } from '@/components/page/Later';
import { Boundary } from '@/components/status/Boundary';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { Dashboard } from '@/screens/Feed/Dashboard';
import { useSharedLinks } from '@/screens/Feed/sharedLinks';

import { forgetStart } from './forgetStart';
import { createTabs } from './navigators';
import { ScreenInFront } from './ScreenInFront';
import { prepareAreas, screenOf } from './screens';
import { TabBar } from './TabBar';
import { type TabName, tabs } from './tabs';

const Tabs = createTabs();

/** A simple stack that only shows its top screen. The usual one would draw a frame and a header as well. */
function OneScreen({ children }: { children: ReactNode }) {
  const builder = useNavigationBuilder(StackRouter, { children });
  const { state, descriptors, NavigationContent } = builder;
  const screen = descriptors[state.routes[state.index].key];
  return <NavigationContent>{screen.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(OneScreen)();

/** The stack of a tab, with a single screen. Screens that are opened from there are in the root stack. */
function stackOf(name: string, screen: ComponentType<never>) {
  return function TabStack() {
    return (
      <Stack.Navigator>
        <Stack.Screen name={name} component={screen as ComponentType<object>} />
      </Stack.Navigator>
    );
  };
}

/** The tabs from left to right, each with its title and its screen. */
const tabRows: [name: TabName, title: string, screen: ComponentType<never>][] = [
  ['TabDashboard', 'Vellora', Dashboard],
  ['TabFriends', 'Friends', screenOf('Friends', 'Friends')],
  ['TabBooking', 'Event', screenOf('Events', 'EventMain')],
  ['TabNotification', 'Notification', screenOf('Notification', 'Notification')],
  ['TabMore', 'Explore', screenOf('Explore', 'More')],
];
const pages = tabRows.map(([name, title, screen]) => ({
  name,
  options: { title },
  component: stackOf(tabs[name], screen),
}));

/** The frame of a tab. In a browser, it keeps the Tab key out of tabs that aren't selected. */
function TabPlace({ children }: { children: ReactNode }) {
  return (
    <View style={CommonStyle.displayFlex} {...outOfReach(!useIsFocused())}>
      <ScreenInFront>
        <Boundary onFault={forgetStart}>{children}</Boundary>
      </ScreenInFront>
    </View>
  );
}

/** The areas that open with one press from the home. */
const SOON = [
  'Friends',
  'Events',
  'Notification',
  'Explore',
  'Chat',
  'Profiles',
  'Composer',
] as const;

/** Time in ms for the home feed to load, before other areas are downloaded. */
const FEED_COMES = 3000;

interface HomeProps {
  route: { key: string; name: string; params?: { screen?: TabName } };
}

/**
 * The home of a signed-in member: five tabs, whose screens load when they are first selected. A push message can
 * open a second one above other screens.
 */
export function BottomTabNavigation({ route }: HomeProps) {
  const isFirst = useNavigationState(
    ({ routes }) => routes.find(({ name }) => name === route.name)?.key === route.key,
  );
  useSharedLinks(isFirst);
  useEffect(() => {
    const timer = setTimeout(() => prepareAreas(SOON), FEED_COMES);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Tabs.Navigator
      id="BottomTab"
      // From the tab with which a second home has opened, Back leads to the screen below.
      initialRouteName={route.params?.screen}
      backBehavior="initialRoute"
      tabBar={(props) => (
        <Later>
          <TabBar {...props} />
        </Later>
      )}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPlace>{children}</TabPlace>}
    >
      {pages.map((page) => (
        <Tabs.Screen key={page.name} {...page} />
      ))}
    </Tabs.Navigator>
  );
}
