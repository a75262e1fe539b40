import {
  createNavigatorFactory,
  StackRouter,
  useIsFocused,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { Boundary } from '@/components/status/Boundary';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { Dashboard } from '@/screens/Feed/Dashboard';

import { forgetStart } from './forgetStart';
import { createTabs } from './navigators';
import { ScreenInFront } from './ScreenInFront';
import { prepareAreas, screenOf } from './screens';
import { TabBar } from './TabBar';
import { tabs } from './tabs';

const Tabs = createTabs();
/** Shows its screen and no more: a stack's frame and header around each tab would only take time. */
function OneScreen({ children }: { children: ReactNode }) {
  const builder = useNavigationBuilder(StackRouter, { children });
  const { state, descriptors, NavigationContent } = builder;
  const screen = descriptors[state.routes[state.index].key];
  return <NavigationContent>{screen.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(OneScreen)();

/** A tab's screen stands alone in a stack of its own: what it opens covers the tabs. */
function stackOf(name: string, screen: ComponentType<never>) {
  return function TabStack() {
    return (
      <Stack.Navigator>
        <Stack.Screen name={name} component={screen as ComponentType<object>} />
      </Stack.Navigator>
    );
  };
}

const TabDashboardNavigator = stackOf(tabs.TabDashboard, Dashboard);
const TabFriendsNavigator = stackOf(tabs.TabFriends, screenOf('Friends', 'Friends'));
const TabEventBookNavigator = stackOf(tabs.TabBooking, screenOf('Events', 'EventMain'));
const TabNotificationNavigator = stackOf(
  tabs.TabNotification,
  screenOf('Notification', 'Notification'),
);
const TabMoreNavigator = stackOf(tabs.TabMore, screenOf('Explore', 'More'));

/** In a browser the tabs that were opened lie beneath the selected one, where Tab would reach them. */
function TabPlace({ children }: { children: ReactNode }) {
  return (
    <View style={CommonStyle.displayFlex} {...outOfReach(!useIsFocused())}>
      <ScreenInFront>
        <Boundary onFault={forgetStart}>{children}</Boundary>
      </ScreenInFront>
    </View>
  );
}

/** By then the home feed has come, which everything else would only hold up. */
const FEED_COMES = 3000;

/** A member's home: five tabs, each of which opens its screen when it is first selected. */
export function BottomTabNavigation() {
  useEffect(() => {
    const prepare = () => prepareAreas(['Chat', 'Friends', 'Events', 'Notification', 'Explore']);
    const timer = setTimeout(prepare, FEED_COMES);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Tabs.Navigator
      id="BottomTab"
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPlace>{children}</TabPlace>}
    >
      <Tabs.Screen
        name="TabDashboard"
        component={TabDashboardNavigator}
        options={title('Vellora')}
      />
      <Tabs.Screen name="TabFriends" component={TabFriendsNavigator} options={title('Friends')} />
      <Tabs.Screen name="TabBooking" component={TabEventBookNavigator} options={title('Event')} />
      <Tabs.Screen
        name="TabNotification"
        component={TabNotificationNavigator}
        options={title('Notification')}
      />
      <Tabs.Screen name="TabMore" component={TabMoreNavigator} options={title('Explore')} />
    </Tabs.Navigator>
  );
}

const title = (text: string) => ({ title: text });
