import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';

import { onBack } from './back';
import type { FullScreen } from './fullScreen';

const ignore = () => undefined;

/** Desktop browsers refuse this, and some don't have it. */
type Turning = ScreenOrientation & { lock?: (side: 'landscape') => Promise<void> };

async function fill(frame: Element) {
  await frame.requestFullscreen();
  await (screen.orientation as Turning).lock?.('landscape');
}

/** The browser itself enlarges the view. Where it can't, the view fills the page. */
export function useFullScreen(): FullScreen {
  const frame = useRef<ViewInstance>(null);
  const [isFull, setFull] = useState(false);
  useEffect(() => {
    if (!isFull) return undefined;
    const leave = () => {
      setFull(false);
      if (document.fullscreenElement) document.exitFullscreen().catch(ignore);
    };
    // The browser has a key and buttons of its own that end it.
    const follow = () => {
      if (!document.fullscreenElement) setFull(false);
    };
    document.addEventListener('fullscreenchange', follow);
    const ignoreBack = onBack(() => {
      leave();
      return true;
    });
    return () => {
      document.removeEventListener('fullscreenchange', follow);
      ignoreBack();
      leave();
    };
  }, [isFull]);
  const turn = () => {
    setFull(!isFull);
    if (!isFull) fill(frame.current as unknown as Element).catch(ignore);
  };
  return { frame, isFull, turn };
}
