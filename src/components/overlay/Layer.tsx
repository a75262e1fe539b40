import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  PanResponder,
  type PanResponderInstance,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';

import { useLatest } from '@/core/hooks/useLatest';
import { outlastDoublePress } from '@/core/hooks/useTask';
import { useNativeDriver } from '@/platform/screen/animation';
import { onBack } from '@/platform/screen/back';

import { useFocusWithin } from '../press/useFocusWithin';
import { Boundary } from '../status/Boundary';
import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { height } from '../theme/ScreenSizing';

export interface LayerProps {
  children: ReactNode;
  /** Called by the back key, by a tap beside the content and by a swipe. Without it they do nothing. */
  onClose?: () => void;
  /** A tap beside the content doesn't close the layer. */
  ignoresTapBeside?: boolean;
  /** A 'sheet' comes up from the lower edge and can be swiped down. */
  place?: 'centre' | 'sheet' | 'full';
  /** The sheet can only be pulled down by the view with `useSheetHandle`. Needed if its content scrolls. */
  pulledByHandle?: boolean;
  backdrop?: string;
  label?: string;
}

interface Leaving {
  leaving: boolean;
  /** Called when the layer has closed, and the second half of a double press can't come any more. */
  onGone: () => void;
}

const HandleContext = createContext<Partial<PanResponderInstance['panHandlers']>>({});

/** The properties for the view by which a sheet can be pulled down. */
export const useSheetHandle = () => useContext(HandleContext);

/** A dialog or a sheet over the screens, with a backdrop. Use `Overlay` to show one. */
export function Layer({
  children,
  onClose,
  ignoresTapBeside = false,
  place = 'centre',
  pulledByHandle = false,
  backdrop = Colors.Common_BLACK_70,
  label,
  leaving,
  onGone,
}: LayerProps & Leaving) {
  const box = useRef<ViewInstance>(null);
  const close = useLatest(onClose);
  useFocusWithin(box, !leaving);
  const { shown, opened } = useEntrance({ leaving, onGone });
  const { pulled, panHandlers } = usePulling(close, pulledByHandle);

  useEffect(() => {
    if (leaving) return undefined;
    return onBack(() => {
      close.current?.();
      return true;
    });
  }, [leaving, close]);

  const sheet = place === 'sheet';
  const moves = sheet
    ? [
        { translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
        { translateY: pulled },
      ]
    : [{ scale: shown.interpolate({ inputRange: [0, 0.7, 1], outputRange: [0.85, 1.03, 1] }) }];

  return (
    <>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop, opacity: shown }]}
      >
        {/* Not a Pressable, because the Tab key would stop at it. */}
        <View
          aria-hidden
          style={styles.fill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => opened && !ignoresTapBeside && onClose?.()}
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        // The empty space at the bottom of a sheet may be covered by the keyboard.
        keyboardVerticalOffset={sheet ? -edges.bottom : 0}
        pointerEvents="box-none"
        style={styles[place]}
      >
        <Animated.View
          ref={box}
          role="dialog"
          tabIndex={-1}
          aria-label={label}
          aria-modal
          accessibilityViewIsModal
          onAccessibilityEscape={onClose}
          pointerEvents={opened ? 'box-none' : 'none'}
          style={[
            place === 'full' ? styles.fill : styles.shrinks,
            !sheet && { opacity: shown },
            { transform: moves },
          ]}
          {...(sheet && !pulledByHandle && panHandlers)}
        >
          <HandleContext.Provider value={pulledByHandle ? panHandlers : {}}>
            <Boundary onBack={onClose}>{children}</Boundary>
          </HandleContext.Provider>
        </Animated.View>
      </KeyboardAvoidingView>
    </>
  );
}

/** The animations with which a layer opens and closes. */
function useEntrance({ leaving, onGone }: Leaving) {
  const [shown] = useState(() => new Animated.Value(0));
  /** False during the opening animation. Presses are ignored then, as they may belong to a double tap. */
  const [opened, setOpened] = useState(false);
  const end = useLatest(onGone);
  useEffect(() => {
    const animation = Animated.timing(shown, {
      toValue: leaving ? 0 : 1,
      duration: leaving ? 160 : 240,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    if (!leaving) return animation.start(() => setOpened(true));
    const closing = new Promise((over) => animation.start(over));
    void outlastDoublePress(closing).then(() => end.current());
  }, [leaving, shown, end]);
  return { shown, opened };
}

const SWIPED = 60;

/** Lets the person pull a sheet down. After a short and slow pull, the sheet moves back up. */
function usePulling(close: RefObject<(() => void) | undefined>, byHandle: boolean) {
  const [pulled] = useState(() => new Animated.Value(0));
  const goBack = () => Animated.spring(pulled, { toValue: 0, useNativeDriver }).start();
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // The handle reacts to the press itself: a fast mouse has left it before the first move is reported.
      onStartShouldSetPanResponder: () => byHandle && close.current !== undefined,
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        close.current !== undefined && dy > 12 && dy > Math.abs(dx) * 2,
      onPanResponderMove: (_event, { dy }) => pulled.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > SWIPED || vy > 0.5) close.current?.();
        else goBack();
      },
      onPanResponderTerminate: goBack,
    }),
  );
  return { pulled, panHandlers };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrinks: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0 },
  full: StyleSheet.absoluteFill,
  centre: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  sheet: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
});
