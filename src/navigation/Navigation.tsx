import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { settings } from '@/core/settings';

import { BottomTabNavigation } from './BottomTabNavigation';
import { FirstMoment } from './FirstMoment';
import { navigationRef } from './open';
import { common, optionsOf, subjectOf } from './options';
import { RootDuties } from './RootDuties';
import { rootScreens, screenOf } from './screens';

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const KitPage = screenOf('Kit', 'KitPage');

export type LandingScreen = 'BottomTabNavigation' | 'OnBoardingMain' | 'Login';

/** The root stack: every screen of the app by its name, beginning with the landing screen. */
export function Navigation({ landingScreenName }: { landingScreenName: LandingScreen }) {
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <RootDuties />
      <Stack.Navigator
        initialRouteName={landingScreenName}
        screenOptions={common}
        screenLayout={({ children }) => <FirstMoment>{children}</FirstMoment>}
      >
        {rootScreens.map(({ name, area, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={optionsOf(area, name)}
            getId={subjectOf(name)}
          />
        ))}
        <Stack.Screen
          name="BottomTabNavigation"
          // Read only once it opens: a visitor has no use for the tabs.
          getComponent={() => BottomTabNavigation}
          options={{ animation: 'default' }}
        />
        {settings.local && <Stack.Screen name="KitPage" component={KitPage} />}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
