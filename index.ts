import { registerRootComponent } from 'expo';

// These come first, because they start to load data and fonts while the rest of the app is being read.
import '@/core/connection/versionReply';
import '@/components/theme/fontsLoaded';
import '@/platform/screen/lists';

import { App } from '@/App';

registerRootComponent(App);
