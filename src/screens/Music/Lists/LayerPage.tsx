import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type ViewInstance } from 'react-native';

import { Header } from '@/components/page/Header';
import { useFocusWithin } from '@/components/press/useFocusWithin';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';

import { MusicGround } from '../components/MusicGround';

interface LayerPageProps {
  title: string;
  /** The cover of what the page is about. */
  image?: string;
  /** Buttons at the right end of the header. */
  actions?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** A page above the music home, beneath the player. It comes in from the right; the back key closes it. */
export function LayerPage({ title, image, actions, onClose, children }: LayerPageProps) {
  const [shown] = useState(() => new Animated.Value(0));
  /** Until then it takes no press: the second of two quick ones, the first of which opened this, is none. */
  const [opened, setOpened] = useState(false);
  const page = useRef<ViewInstance>(null);
  useBackKey(onClose);
  useFocusWithin(page, true);
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const coming = { toValue: 1, duration: 200, easing, useNativeDriver: true };
    Animated.timing(shown, coming).start(() => setOpened(true));
  }, [shown]);

  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [width * 0.3, 0] });
  return (
    <Animated.View
      ref={page}
      tabIndex={-1}
      pointerEvents={opened ? 'auto' : 'box-only'}
      style={[CommonStyle.displayFlex, { opacity: shown, transform: [{ translateX }] }]}
    >
      <MusicGround image={image}>
        <Header title={title} onBack={onClose}>
          {actions}
        </Header>
        {children}
      </MusicGround>
    </Animated.View>
  );
}
