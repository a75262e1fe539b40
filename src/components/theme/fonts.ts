import type { FontSource } from 'expo-font';

/** The fonts of the app, by the names under which they are loaded. */
export const Fonts = {
  RobotoRegular: 'RobotoRegular',
  RobotoMedium: 'RobotoMedium',
  RobotoLight: 'RobotoLight',
  RobotoBold: 'RobotoBold',
  SitkaHeading: 'SitkaHeading',
  Sylfaen: 'Sylfaen',
} as const;

// Single files, because importing a whole font package would add all of its weights to the bundle.
export const fontFiles: Record<keyof typeof Fonts | 'FontAwesome', FontSource> = {
  RobotoRegular: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  RobotoMedium: require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  RobotoLight: require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'),
  RobotoBold: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  SitkaHeading: require('@expo-google-fonts/gelasio/500Medium/Gelasio_500Medium.ttf'),
  Sylfaen: require('@expo-google-fonts/gelasio/400Regular/Gelasio_400Regular.ttf'),
  FontAwesome: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf'),
};
