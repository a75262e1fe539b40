import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';

import type { TabParams } from './routes';

/** Room that a tab's screen leaves below its last row for the bar that floats over it. */
export const TAB_BAR_SPACE = 90;

/** `still` is seen and can't be pressed. */
type TabBarState = 'shown' | 'still' | 'hidden';

const styles: Record<TabBarState, ViewStyle> = {
  shown: {},
  still: { pointerEvents: 'none' },
  hidden: { display: 'none' },
};

type Tabs = BottomTabNavigationProp<TabParams>;

/** For the screen of a tab: says how the bar stands while that tab is selected. */
export function useTabBar(state: TabBarState) {
  const tabs = useNavigation().getParent<Tabs | undefined>('BottomTab');
  const stands = useRef<TabBarState>('shown');
  useLayoutEffect(() => {
    // Each change draws all tabs again, which a screen that is only opening needn't cause.
    if (stands.current !== state) tabs?.setOptions({ tabBarStyle: styles[state] });
    stands.current = state;
  }, [tabs, state]);
}

/** For the screen of a tab: hears every press on its own tab, also the one that selects it. */
export function useTabPress(onPress: () => void) {
  const tabs = useNavigation().getParent<Tabs | undefined>('BottomTab');
  const pressed = useEffectEvent(onPress);
  useEffect(() => tabs?.addListener('tabPress', () => pressed()), [tabs]);
}
