import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** On phones, the usual stack and tabs of React Navigation. Browsers have simpler ones. */
export const createStack = createNativeStackNavigator;
export const createTabs = createBottomTabNavigator;
