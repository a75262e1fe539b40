import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useId, useLayoutEffect, useSyncExternalStore } from 'react';

import type { LayerProps } from './Layer';
import { HostContext } from './OverlayHost';

/** Shows its children over the whole app, except while another screen covers the one that renders them. */
export function Overlay(props: LayerProps) {
  return useScreenInFront() ? <Shown {...props} /> : null;
}

function useScreenInFront(): boolean {
  const screen = useContext(NavigationContext);
  const follow = useCallback(
    (listener: () => void) => {
      const ends = [screen?.addListener('focus', listener), screen?.addListener('blur', listener)];
      return () => ends.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(follow, () => screen?.isFocused() ?? true);
}

/** Passes the content to `OverlayHost`, which draws it above all screens. */
function Shown(props: LayerProps) {
  const host = useContext(HostContext);
  const id = useId();
  useLayoutEffect(() => host?.show(id, props));
  useLayoutEffect(() => () => host?.hide(id), [host, id]);
  return null;
}
