import { useEffect, useState } from 'react';

import { fontsLoaded } from '@/components/fontsLoaded';
import { showStoredProfile } from '@/core/data/people';
import { feed } from '@/core/data/posts';
import { isSignedIn, resumeLogin } from '@/core/session';
import { openSocket } from '@/core/socket';
import { storage } from '@/core/storage';
import { change, Store, useStore } from '@/core/store/Store';
import { firstArea } from '@/navigation/firstArea';
import { type LandingScreen, Navigation } from '@/navigation/Navigation';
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

/** Ends when the first screen can be drawn at once, in its own fonts. */
async function prepare(): Promise<LandingScreen> {
  const [name] = await Promise.all([chooseLanding(), fontsLoaded, firstArea]);
  return name;
}

/** Hands tapped push messages to the screens. While nobody is signed in, the last one waits. */
function usePushTaps() {
  const signedIn = useStore((state) => state.dashboardReducer.loginAccessToken !== null);
  useEffect(() => {
    if (!signedIn) return undefined;
    return onPushTap((tap) => Store.dispatch(change('NOTIFICATION_ROUTE_STATE_CHANGE', tap)));
  }, [signedIn]);
}

/** Opens the first screen, once what every screen takes for granted is there. */
export function AppLoader() {
  const [landing, setLanding] = useState<LandingScreen>();

  useEffect(() => {
    presentInForeground({ alert: true, sound: false, badge: true });
    void prepare().then((name) => {
      setLanding(name);
      setTimeout(hideSplash, SPLASH_STAYS);
    });
  }, []);
  useEffect(() => {
    if (landing && isSignedIn()) openSocket().catch(() => undefined);
  }, [landing]);
  usePushTaps();

  return landing ? <Navigation landingScreenName={landing} /> : null;
}
