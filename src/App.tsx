import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { AppLoader } from './AppLoader';
import { OverlayHost } from './components/Overlay';
import { PopAppUpdateNotice } from './components/PopAppUpdateNotice';
import { ToastLayer } from './components/ToastLayer';
import { saveGuestUser } from './core/data/GuestLoginActions';
import { settings } from './core/settings';
import { storage } from './core/storage';
import { Store } from './core/store/Store';
import { versionReply } from './core/versionReply';
import { platformName } from './platform/device';
import { openAddress } from './platform/links';
import { resetPlayer } from './platform/musicPlayer';
import { hideSplash, keepSplash } from './platform/splash';

const PATIENCE = 2500;

keepSplash();

type Gate = 'waiting' | 'open' | 'blocked';

/** Whether this version may run is the server's word. A silent server lets the app open after a while. */
function useVersionGate(): Gate {
  const [gate, setGate] = useState<Gate>('waiting');

  useEffect(() => {
    const fallback = setTimeout(() => setGate('open'), PATIENCE);
    void versionReply.then((reply) => {
      const current = reply?.current;
      // Without a reply the splash picture stays until the app opens: there is nothing else to see.
      if (reply && !current) setTimeout(hideSplash, 10);
      if (!reply) return;
      clearTimeout(fallback);
      setGate(current ? 'open' : 'blocked');
    });
    return () => clearTimeout(fallback);
  }, []);

  return gate;
}

/** A visitor who booked as a guest stays known over the runs. */
function useStoredGuest() {
  useEffect(() => {
    void storage.find('guestAccessToken').then((token) => {
      if (token) saveGuestUser(token);
    });
  }, []);
}

function openStoreListing() {
  if (platformName === 'android') openAddress(settings.storeListing).catch(() => undefined);
}

export function App() {
  const gate = useVersionGate();
  useStoredGuest();
  useEffect(() => () => void resetPlayer().catch(() => undefined), []);

  if (gate === 'waiting') return null;
  return (
    <View style={styles.app}>
      <Provider store={Store}>
        <OverlayHost>
          {gate === 'open' ? <AppLoader /> : <PopAppUpdateNotice onClick={openStoreListing} />}
        </OverlayHost>
        <ToastLayer />
      </Provider>
      <StatusBar style="light" />
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
