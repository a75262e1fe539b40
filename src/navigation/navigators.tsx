import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** Phones have stacks and tabs of their own. */
export const createStack = createNativeStackNavigator;
export const createTabs = createBottomTabNavigator;
