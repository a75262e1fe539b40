import { registerRootComponent } from 'expo';

import { App } from '@/App';
import { registerPlaybackService } from '@/platform/musicPlayer';

registerRootComponent(App);
registerPlaybackService();
