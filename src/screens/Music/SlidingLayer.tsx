import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewInstance } from 'react-native';

import { outOfReach } from '@/components/overlay/outOfReach';
import { useFocusWithin } from '@/components/press/useFocusWithin';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useNativeDriver } from '@/platform/screen/animation';

interface SlidingLayerProps {
  /** True while another layer covers this one. */
  isCovered: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A page that slides over the music home from the right. The back key closes it. */
export function SlidingLayer({ isCovered, onClose, children }: SlidingLayerProps) {
  const [shown] = useState(() => new Animated.Value(0));
  /** False during the animation. Presses are ignored then, as they may belong to a double tap. */
  const [opened, setOpened] = useState(false);
  const page = useRef<ViewInstance>(null);
  useBackKey(onClose);
  useFocusWithin(page, true);
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const coming = { toValue: 1, duration: 200, easing, useNativeDriver };
    Animated.timing(shown, coming).start(() => setOpened(true));
  }, [shown]);

  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [width * 0.3, 0] });
  return (
    <View style={StyleSheet.absoluteFill} {...outOfReach(isCovered)}>
      <Animated.View
        ref={page}
        tabIndex={-1}
        pointerEvents={opened ? 'auto' : 'box-only'}
        style={[CommonStyle.displayFlex, { opacity: shown, transform: [{ translateX }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}
