import { useContext, useId, useLayoutEffect } from 'react';

import { useScreenInFront } from '@/core/hooks/useScreenInFront';

import type { LayerProps } from './Layer';
import { HostContext } from './OverlayHost';

/** Shows its children over the whole app, except while another screen covers the one that renders them. */
export function Overlay(props: LayerProps) {
  return useScreenInFront() ? <Shown {...props} /> : null;
}

/** Passes the content to `OverlayHost`, which draws it above all screens. */
function Shown(props: LayerProps) {
  const host = useContext(HostContext);
  const id = useId();
  useLayoutEffect(() => host?.show(id, props));
  useLayoutEffect(() => () => host?.hide(id), [host, id]);
  return null;
}
