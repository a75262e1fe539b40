import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';

// Simple navigators without headers and animations. They start faster than the usual ones.

/** Shows the top screen. The others stay mounted but hidden. */
function Stack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, index) => (
      <View key={key} style={[StyleSheet.absoluteFill, index !== state.index && styles.away]}>
        {descriptors[key].render()}
      </View>
    )),
  );
}

/** Mounts the screen of a tab when the tab is first selected. It then stays mounted behind the others. */
function Tabs({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const selected = state.routes[state.index].key;
  const [opened, setOpened] = useState([selected]);
  if (!opened.includes(selected)) setOpened([...opened, selected]);
  return render(
    <View style={CommonStyle.displayFlex}>
      {opened.map((key) => (
        <View key={key} style={[StyleSheet.absoluteFill, key !== selected && styles.beneath]}>
          {descriptors[key].render()}
        </View>
      ))}
      {tabBar?.({ state, descriptors, navigation } as never)}
    </View>,
  );
}

export const createStack = createNavigatorFactory(Stack);
export const createTabs = createNavigatorFactory(Tabs);

const styles = StyleSheet.create({
  away: { display: 'none' },
  beneath: { zIndex: -1, pointerEvents: 'none' },
});
