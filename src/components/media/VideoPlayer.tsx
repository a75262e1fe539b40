import { type RefObject, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native';

import { useScreenInFront } from '@/core/hooks/useScreenInFront';
import type { VideoProps } from '@/platform/media/VideoSurface';
import { onSight } from '@/platform/screen/sight';
import { untilLoaded } from '@/platform/system/untilLoaded';

interface VideoPlayerProps extends VideoProps {
  style?: StyleProp<ViewStyle>;
}

/** Preloads the player, so that a downloaded video can also be played offline. */
export const loadVideoPlayer = () => untilLoaded(() => import('@/platform/media/VideoSurface'));

/** A video. It pauses while it is scrolled out of sight, and while another screen covers it. */
export function VideoPlayer({ style, playing, ...video }: VideoPlayerProps) {
  const place = useRef<ViewInstance>(null);
  // With the system's controls, a video can fill the screen while its place on the page is out of sight.
  const [isFull, setFull] = useState(false);
  const isSeen = useSight(place, playing !== false && !isFull);
  // With `lazy`, React would delay the first video, create it anew at each change of the page until then, and
  // so load its file several times.
  const [library, setLibrary] = useState<Awaited<ReturnType<typeof loadVideoPlayer>>>();
  useEffect(() => void loadVideoPlayer().then(setLibrary), []);
  return (
    <View ref={place} style={style}>
      {library && (
        <library.default {...video} playing={isSeen ? playing : false} onFullScreen={setFull} />
      )}
    </View>
  );
}

/** Whether a part of the view is visible. Until it matters, the view counts as visible. */
function useSight(place: RefObject<ViewInstance | null>, matters: boolean): boolean {
  const isInFront = useScreenInFront();
  const isWatched = matters && isInFront;
  const [isInWindow, setInWindow] = useState(true);
  useEffect(() => {
    if (!isWatched || !place.current) return undefined;
    const end = onSight(place.current, setInWindow);
    return () => {
      end();
      setInWindow(true);
    };
  }, [place, isWatched]);
  return isInFront && isInWindow;
}
