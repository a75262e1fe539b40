import { useEffect } from 'react';

import { fontsLoaded } from '@/components/theme/fontsLoaded';
import { resumeGuest } from '@/core/connection/GuestLoginActions';
import { isSignedIn, resumeLogin } from '@/core/connection/session';
import { hasSocket, openSocket } from '@/core/connection/socket';
import { showKeptDrafts } from '@/core/data/keptDrafts';
import { showStoredProfile } from '@/core/data/ownProfile';
import { feed } from '@/core/data/posts';
import { storage } from '@/core/device/storage';
import { change } from '@/core/store/Store';
import type { LandingScreen } from '@/navigation/landings';
import { Navigation } from '@/navigation/Navigation';
import { hideSplash } from '@/platform/screen/splash';
import { onPushTap, presentInForeground } from '@/platform/system/push';

/** How long the splash screen stays while the first screen is rendered, in milliseconds. */
const SPLASH_TIME = 500;

/** Continues the last login, and shows the stored feed until the new posts are loaded. */
async function resume() {
  const isMember = await resumeLogin();
  // Not before: until then, the phone may be locked, and its secure store too.
  void resumeGuest();
  if (!isMember) return;
  await Promise.all([feed.showCopy(), showStoredProfile(), showKeptDrafts()]);
  void feed.loadAhead();
}

const resumed = resume();

async function landingOf(): Promise<LandingScreen> {
  await resumed;
  if (isSignedIn()) return 'BottomTabNavigation';
  return (await storage.find('ISFIRSTTIMEVIST')) ? 'Login' : 'OnBoardingMain';
}

/**
 * Resolves to the first screen when the app is ready to show it. Called each time the app is mounted: if
 * Android has ended only the activity, somebody may have signed in or out since the process was started.
 */
export async function findLanding(): Promise<LandingScreen> {
  const [name] = await Promise.all([landingOf(), fontsLoaded]);
  return name;
}

/** The app after its start, with the connection to the chat server and the push messages. */
export function AppLoader({ landing }: { landing: LandingScreen }) {
  useEffect(() => {
    presentInForeground({ alert: true, sound: false, badge: true });
    setTimeout(hideSplash, SPLASH_TIME);
    if (isSignedIn() && !hasSocket()) openSocket().catch(() => undefined);
    // A push message that is tapped without a login must not open a screen for the next member.
    return onPushTap((tap) => {
      if (isSignedIn()) change('NOTIFICATION_ROUTE_STATE_CHANGE', tap);
    });
  }, []);
  return <Navigation landingScreenName={landing} />;
}
