import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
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

import { onBack } from '@/platform/back';

import { useFocusWithin } from '../press/useFocusWithin';
import { Boundary } from '../status/Boundary';
import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { height } from '../theme/ScreenSizing';

interface OverlayProps {
  children: ReactNode;
  /** Called by the back key, a tap beside the content and a swipe; without it they do nothing. */
  onClose?: () => void;
  /** Where the content lies. A sheet comes up from the lower edge and can be swiped down. */
  place?: 'centre' | 'sheet' | 'full';
  /** Lets a sheet be pulled only by the part that carries `useSheetHandle`, as one with a list needs. */
  pulledByHandle?: boolean;
  backdrop?: string;
  label?: string;
}

interface Entry extends OverlayProps {
  id: string;
  leaving: boolean;
}

interface Host {
  show: (id: string, props: OverlayProps) => void;
  hide: (id: string) => void;
}

const HostContext = createContext<Host | null>(null);

/** Draws everything that lies over the screens, one above the other, at the root of the app. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [entries, setEntries] = useState<Entry[]>([]);
  const screens = useRef<ViewInstance & { inert?: boolean }>(null);
  const host = useMemo<Host>(() => {
    const open = new Set<string>();
    /** A screen that opens as the last layer goes has a field that takes the focus before the next render. */
    const freeScreens = () => {
      if (screens.current) screens.current.inert = open.size > 0;
    };
    return {
      show: (id, props) => {
        open.add(id);
        freeScreens();
        setEntries((now) => {
          const entry = { ...props, id, leaving: false };
          return now.some((other) => other.id === id)
            ? now.map((other) => (other.id === id ? entry : other))
            : [...now, entry];
        });
      },
      hide: (id) => {
        open.delete(id);
        freeScreens();
        setEntries((now) =>
          now.map((entry) => (entry.id === id ? { ...entry, leaving: true } : entry)),
        );
      },
    };
  }, []);
  const remove = (id: string) =>
    setEntries((now) => now.filter((entry) => entry.id !== id || !entry.leaving));
  const top = entries.findLastIndex(({ leaving }) => !leaving);

  return (
    <HostContext.Provider value={host}>
      <View ref={screens} style={styles.fill} {...outOfReach(top >= 0)}>
        {children}
      </View>
      {entries.map((entry, index) => (
        // What leaves takes no press, nor lets the second of two quick ones through to a screen.
        <View
          key={entry.id}
          style={StyleSheet.absoluteFill}
          pointerEvents={entry.leaving ? 'box-only' : 'box-none'}
        >
          <View
            style={StyleSheet.absoluteFill}
            pointerEvents="box-none"
            {...outOfReach(entry.leaving || index < top)}
          >
            <Layer {...entry} onGone={() => remove(entry.id)} />
          </View>
        </View>
      ))}
    </HostContext.Provider>
  );
}

/** Keeps screen readers, and in a browser the Tab key, out of what lies beneath something else. */
export function outOfReach(covered: boolean) {
  return {
    'aria-hidden': covered,
    importantForAccessibility: covered ? ('no-hide-descendants' as const) : ('auto' as const),
    inert: covered,
  };
}

/** Shows its children over the whole app while it is mounted and no other screen covers its own. */
export function Overlay(props: OverlayProps) {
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

function Shown(props: OverlayProps) {
  const host = useContext(HostContext);
  const id = useId();
  useLayoutEffect(() => host?.show(id, props));
  useLayoutEffect(() => () => host?.hide(id), [host, id]);
  return null;
}

const HandleContext = createContext<Partial<PanResponderInstance['panHandlers']>>({});

/** Properties of the view by which a sheet is pulled down. */
export const useSheetHandle = () => useContext(HandleContext);

const SWIPED = 60;

function Layer({
  children,
  onClose,
  place = 'centre',
  pulledByHandle = false,
  backdrop = Colors.Common_BLACK_70,
  label,
  leaving,
  onGone,
}: Entry & { onGone: () => void }) {
  const [shown] = useState(() => new Animated.Value(0));
  const [pulled] = useState(() => new Animated.Value(0));
  const box = useRef<ViewInstance>(null);
  /** Until then it takes no press: the second of two quick ones, the first of which opened this, is none. */
  const [opened, setOpened] = useState(false);
  const latest = useRef({ onClose, onGone });
  useEffect(() => {
    latest.current = { onClose, onGone };
  });
  useFocusWithin(box, !leaving);

  useEffect(() => {
    Animated.timing(shown, {
      toValue: leaving ? 0 : 1,
      duration: leaving ? 160 : 240,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start(() => {
      if (leaving) latest.current.onGone();
      else setOpened(true);
    });
  }, [leaving, shown]);

  useEffect(() => {
    if (leaving) return undefined;
    return onBack(() => {
      latest.current.onClose?.();
      return true;
    });
  }, [leaving]);

  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      // A quick mouse has left the handle by its first move.
      onStartShouldSetPanResponder: () => pulledByHandle && latest.current.onClose !== undefined,
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        latest.current.onClose !== undefined && dy > 12 && dy > Math.abs(dx) * 2,
      onPanResponderMove: (_event, { dy }) => pulled.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > SWIPED || vy > 0.5) latest.current.onClose?.();
        else Animated.spring(pulled, { toValue: 0, useNativeDriver: true }).start();
      },
    }),
  );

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
        {/* No Pressable, which would take the keyboard's focus. */}
        <View
          aria-hidden
          style={styles.fill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => opened && onClose?.()}
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        // What a sheet leaves free below its content goes behind the keyboard.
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrinks: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0 },
  full: StyleSheet.absoluteFill,
  centre: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  sheet: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
});
