import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { ToastLayer } from '@/components/overlay/ToastLayer';
import { Boundary } from '@/components/status/Boundary';
import { PopAppUpdateNotice } from '@/components/status/PopAppUpdateNotice';
import { settings } from '@/core/connection/settings';
import { versionReply } from '@/core/connection/versionReply';
import { expectOpeningLink } from '@/core/device/openingLinks';

import { AppLoader, findLanding } from './AppLoader';
import { Store } from './core/store/Store';
import { forgetStart } from './navigation/forgetStart';
import type { LandingScreen } from './navigation/landings';
import { openAddress } from './platform/files/links';
import { resetPlayer } from './platform/media/musicPlayer';
import { isPickerOpen } from './platform/picking/picking';
import { hideSplash, keepSplash } from './platform/screen/splash';
import { windowEdges } from './platform/screen/windowEdges';
import { platformName } from './platform/system/device';
import { isInForeground } from './platform/system/foreground';
import { reloadApp } from './platform/system/reload';

/** How long to wait for the server before the app opens, in milliseconds. */
const LONGEST_WAIT = 2500;

keepSplash();

type Gate = 'waiting' | 'open' | 'blocked';

/** The server tells whether this version is too old. If the answer takes too long, the app opens. */
function useVersionGate(): Gate {
  const [gate, setGate] = useState<Gate>('waiting');

  useEffect(() => {
    const fallback = setTimeout(() => setGate('open'), LONGEST_WAIT);
    void versionReply.then((reply) => {
      clearTimeout(fallback);
      setGate(reply?.current === false ? 'blocked' : 'open');
    });
    return () => clearTimeout(fallback);
  }, []);
  useEffect(() => {
    if (gate === 'blocked') hideSplash();
  }, [gate]);

  return gate;
}

function useLanding() {
  const [landing, setLanding] = useState<LandingScreen>();
  useEffect(() => void findLanding().then(setLanding), []);
  return landing;
}

/** How long the phone may take to lay out the window of an open app, in milliseconds. */
const LAYOUT_WAIT = 3000;

/** Waits for the edges of the window. The styles of the screens are created with them, and only once. */
function useWindow() {
  const [isLaidOut, setLaidOut] = useState(() => windowEdges() !== undefined);
  useEffect(() => {
    if (isLaidOut) return undefined;
    const look = setInterval(() => setLaidOut(windowEdges() !== undefined), 16);
    // In the background, an iPhone has no window yet.
    const fallback = setInterval(() => isInForeground() && setLaidOut(true), LAYOUT_WAIT);
    return () => {
      clearInterval(look);
      clearInterval(fallback);
    };
  }, [isLaidOut]);
  return isLaidOut;
}

/** How long the app waits for the result of a picker that was opened before, in milliseconds. */
const PICKER_RETURNS = 1000;

/**
 * Android can end the app's activity while the person takes a photo. The app is then drawn again, the photo
 * is lost, and the phone opens no further picker until the app is loaded again.
 */
function useWorkingPickers() {
  useEffect(() => {
    if (!isPickerOpen()) return;
    const reload = () => isPickerOpen() && reloadApp();
    const patience = setTimeout(reload, PICKER_RETURNS);
    return () => clearTimeout(patience);
  }, []);
}

/** Android can end the activity without ending the process, in which the music would go on. */
function leave() {
  resetPlayer();
  expectOpeningLink();
}

function openStoreListing() {
  if (platformName === 'android') openAddress(settings.storeListing).catch(() => undefined);
}

export function App() {
  const gate = useVersionGate();
  const landing = useLanding();
  const isLaidOut = useWindow();
  useWorkingPickers();
  useEffect(() => leave, []);

  // The splash screen stays until the first screen is ready.
  if (!isLaidOut || gate === 'waiting' || (gate === 'open' && !landing)) return null;
  return (
    <View style={styles.app}>
      <Provider store={Store}>
        <Boundary onFault={forgetStart}>
          <OverlayHost>
            {gate === 'open' && landing ? (
              <AppLoader landing={landing} />
            ) : (
              <PopAppUpdateNotice onClick={openStoreListing} />
            )}
          </OverlayHost>
        </Boundary>
        <ToastLayer />
      </Provider>
      <StatusBar style="light" />
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
