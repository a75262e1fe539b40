import { useEffect } from 'react';

import { fontsLoaded } from '@/components/theme/fontsLoaded';
import { isSignedIn, resumeLogin } from '@/core/connection/session';
import { hasSocket, openSocket } from '@/core/connection/socket';
import { showStoredProfile } from '@/core/data/ownProfile';
import { feed } from '@/core/data/posts';
import { storage } from '@/core/device/storage';
import { change } from '@/core/store/Store';
import type { LandingScreen } from '@/navigation/landings';
import { Navigation } from '@/navigation/Navigation';
import { onPushTap, presentInForeground } from '@/platform/push';
import { hideSplash } from '@/platform/splash';

const SPLASH_STAYS = 500;

/** Continues the login of the last run. Its member finds the feed as it was then, until new posts come. */
async function resume() {
  if (!(await resumeLogin())) return;
  await Promise.all([feed.showCopy(), showStoredProfile()]);
  void feed.loadAhead();
}

const resumed = resume();

async function landingNow(): Promise<LandingScreen> {
  await resumed;
  if (isSignedIn()) return 'BottomTabNavigation';
  return (await storage.find('ISFIRSTTIMEVIST')) ? 'Login' : 'OnBoardingMain';
}

/**
 * Comes when the first screen can be drawn at once, in its own fonts. Called whenever the app is drawn:
 * Android can end its activity, but keep the process with whoever has signed in or out there.
 */
export async function findLanding(): Promise<LandingScreen> {
  const [name] = await Promise.all([landingNow(), fontsLoaded]);
  return name;
}

/** The running app, with what every screen takes for granted. */
export function AppLoader({ landing }: { landing: LandingScreen }) {
  useEffect(() => {
    presentInForeground({ alert: true, sound: false, badge: true });
    setTimeout(hideSplash, SPLASH_STAYS);
    if (isSignedIn() && !hasSocket()) openSocket().catch(() => undefined);
    // A message was meant for who was signed in then: whoever comes next never sees where it leads.
    return onPushTap((tap) => {
      if (isSignedIn()) change('NOTIFICATION_ROUTE_STATE_CHANGE', tap);
    });
  }, []);
  return <Navigation landingScreenName={landing} />;
}
