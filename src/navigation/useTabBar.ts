import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';

import type { TabParams } from './routes';

/** The space that the screen of a tab needs below its last row, because the tab bar covers it. */
export const TAB_BAR_SPACE = 90;

/** `still`: visible, but can't be pressed. */
type TabBarState = 'shown' | 'still' | 'hidden';

const styles: Record<TabBarState, ViewStyle> = {
  shown: {},
  still: { pointerEvents: 'none' },
  hidden: { display: 'none' },
};

type Tabs = BottomTabNavigationProp<TabParams>;

/** Called in the screen of a tab: sets the state of the tab bar while that tab is selected. */
export function useTabBar(state: TabBarState) {
  const tabs = useNavigation().getParent<Tabs | undefined>('BottomTab');
  const present = useRef<TabBarState>('shown');
  useLayoutEffect(() => {
    // Only when the state changes, since `setOptions` renders all tabs again.
    if (present.current !== state) tabs?.setOptions({ tabBarStyle: styles[state] });
    present.current = state;
  }, [tabs, state]);
}

/** Called in the screen of a tab: calls `onPress` at every press on that tab, selected or not. */
export function useTabPress(onPress: () => void) {
  const tabs = useNavigation().getParent<Tabs | undefined>('BottomTab');
  const pressed = useEffectEvent(onPress);
  useEffect(() => tabs?.addListener('tabPress', () => pressed()), [tabs]);
}
