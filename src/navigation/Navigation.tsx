import { NavigationContainer } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { Boundary } from '@/components/status/Boundary';

import { landingNames, landings, type LandingScreen } from './landings';
import { createStack } from './navigators';
import { goBack, holdNavigation } from './open';
import { RootDuties } from './RootDuties';
import { ScreenInFront } from './ScreenInFront';
import { useFurtherRoutes } from './useFurtherRoutes';

const Stack = createStack<Record<string, object | undefined>>();

/** The options of all routes: no header and no animation. */
const common: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'none',
  headerTitleAlign: 'center',
  headerTitleStyle: { fontFamily: 'RobotoRegular' },
  // On an iPhone, this option of the front screen overrides the app's status bar.
  statusBarStyle: 'light',
};

/** The root stack with all screens of the app. It starts with the landing screen. */
export function Navigation({ landingScreenName }: { landingScreenName: LandingScreen }) {
  const { routes, keepForLater } = useFurtherRoutes();
  return (
    <NavigationContainer
      ref={holdNavigation}
      documentTitle={{ enabled: false }}
      onUnhandledAction={keepForLater}
    >
      <RootDuties />
      <Stack.Navigator
        initialRouteName={landingScreenName}
        screenOptions={common}
        screenLayout={({ children }) => (
          <ScreenInFront>
            <Boundary onBack={goBack}>{children}</Boundary>
          </ScreenInFront>
        )}
      >
        {landingNames.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={landings[name]}
            options={{ animation: name === 'BottomTabNavigation' ? 'default' : 'none' }}
          />
        ))}
        {routes.map((route) => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
