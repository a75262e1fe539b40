import { useEffect } from 'react';

import { fontsLoaded } from '@/components/theme/fontsLoaded';
import { isSignedIn, resumeLogin } from '@/core/connection/session';
import { openSocket } from '@/core/connection/socket';
import { showStoredProfile } from '@/core/data/ownProfile';
import { feed } from '@/core/data/posts';
import { storage } from '@/core/device/storage';
import { change, Store } from '@/core/store/Store';
import type { LandingScreen } from '@/navigation/landings';
import { Navigation } from '@/navigation/Navigation';
import { onPushTap, presentInForeground } from '@/platform/push';
import { hideSplash } from '@/platform/splash';

const SPLASH_STAYS = 500;

/** A member who is signed in finds the feed as it was last time. */
async function chooseLanding(): Promise<LandingScreen> {
  if (await resumeLogin()) {
    await Promise.all([feed.showCopy(), showStoredProfile()]);
    return 'BottomTabNavigation';
  }
  return (await storage.find('ISFIRSTTIMEVIST')) ? 'Login' : 'OnBoardingMain';
}

/** Comes when the first screen can be drawn at once, in its own fonts. */
export const landingScreen = Promise.all([chooseLanding(), fontsLoaded]).then(([name]) => name);

/** The running app, with what every screen takes for granted. */
export function AppLoader({ landing }: { landing: LandingScreen }) {
  useEffect(() => {
    presentInForeground({ alert: true, sound: false, badge: true });
    setTimeout(hideSplash, SPLASH_STAYS);
    if (isSignedIn()) openSocket().catch(() => undefined);
    // A message was meant for who was signed in then: whoever comes next never sees where it leads.
    return onPushTap((tap) => {
      if (isSignedIn()) Store.dispatch(change('NOTIFICATION_ROUTE_STATE_CHANGE', tap));
    });
  }, []);
  return <Navigation landingScreenName={landing} />;
}
