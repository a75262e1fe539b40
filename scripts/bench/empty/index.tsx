import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that an Expo app can show. */
registerRootComponent(() => <Text role="heading">Empty</Text>);
