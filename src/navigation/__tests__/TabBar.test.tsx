/*
 * Renders the bar with a single tab and the app's own store, then changes the store and sends
 * keyboard events to see that the bar follows both.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';

import { change, Store } from '@/core/store/Store';

import { TabBar } from '../TabBar';

/**
 * Contains just what the bar reads while it renders. There is no `navigation`, so pressing a tab
 * in this test would throw.
 */
const tabs = {
  state: { index: 0, routes: [{ key: 'friends', name: 'TabFriends' }] },
  descriptors: { friends: { options: { title: 'Friends' } } },
} as unknown as BottomTabBarProps;

/**
 * Sends the events of both platforms: iPhones announce the keyboard before it moves, Android after that.
 */
const keyboard = (event: 'Show' | 'Hide') =>
  act(async () => {
    DeviceEventEmitter.emit(`keyboardWill${event}`);
    DeviceEventEmitter.emit(`keyboardDid${event}`);
  });

test('the tab bar shows the number of friend requests, and hides while the keyboard is open', async () => {
  await render(
    <Provider store={Store}>
      <TabBar {...tabs} />
    </Provider>,
  );
  // The name has to match as a whole, so a label with "0 requests" would fail here, as would a
  // badge with a 0.
  expect(screen.getByRole('tab', { name: 'Friends' })).toHaveTextContent('');
  await act(async () => change('DASHBOARD_TOTAL_FRIEND_REQUEST_STATE_CHANGE', 150));
  expect(screen.getByRole('tab', { name: 'Friends, 150 requests' })).toHaveTextContent('150');

  await keyboard('Show');
  expect(screen.queryByRole('tab')).toBeNull();
  await keyboard('Hide');
  expect(screen.getByRole('tab')).toBeOnTheScreen();
});
