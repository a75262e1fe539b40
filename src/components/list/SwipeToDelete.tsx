import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '../picture/Icon';
import { ImageAssets } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';

interface SwipeToDeleteProps {
  /** What is deleted, for those who can't see the line. */
  name: string;
  onPress: () => void;
  onLongPress?: () => void;
  onDelete: () => void;
  /** Stands at the right end and is pressed by itself. */
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A line that is swiped to the left, with a finger or a mouse, to reach its delete button. */
export function SwipeToDelete({
  name,
  onPress,
  onLongPress,
  onDelete,
  aside,
  style,
  children,
}: SwipeToDeleteProps) {
  const [line] = useState(createLine);
  useEffect(() => line.forget, [line]);

  return (
    <View>
      <Animated.View
        style={[styles.face, style, { transform: [{ translateX: line.offset }] }]}
        {...line.panHandlers}
      >
        <PressArea
          onPress={() => line.press(onPress)}
          onLongPress={onLongPress}
          style={styles.content}
        >
          {children}
        </PressArea>
        {aside}
      </Animated.View>
      <LinearGradient
        colors={[Colors.Common_White, Colors.BottomLightGreyColor]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.under}
      >
        <PressArea
          label={`Delete ${name}`}
          // The Tab key reaches the button too, and then it has to be seen.
          onFocus={line.open}
          onBlur={line.close}
          onPress={() => {
            line.close();
            onDelete();
          }}
          style={styles.button}
        >
          <Icon source={ImageAssets.deleteRed} size={22} />
        </PressArea>
      </LinearGradient>
    </View>
  );
}

const BUTTON = moderateScale(76);
const FLICK = 0.3;

/** Closes the line that is open; there is never more than one. */
let closeOpenLine: (() => void) | null = null;

function createLine() {
  const offset = new Animated.Value(0);
  let isOpen = false;
  let swiped = false;

  const settle = (opens: boolean) => {
    isOpen = opens;
    const toValue = opens ? -BUTTON : 0;
    Animated.spring(offset, { toValue, overshootClamping: true, useNativeDriver: true }).start();
  };
  const close = () => settle(false);
  const begin = () => {
    if (closeOpenLine !== close) closeOpenLine?.();
    closeOpenLine = close;
  };
  const pulledTo = (dx: number) => (isOpen ? dx - BUTTON : dx);

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => {
      swiped = false;
      return false;
    },
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => {
      const sideways = Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) * 1.5;
      swiped ||= sideways;
      return sideways && (dx < 0 || isOpen);
    },
    onPanResponderGrant: begin,
    onPanResponderMove: (_event, { dx }) =>
      offset.setValue(Math.min(0, Math.max(-BUTTON, pulledTo(dx)))),
    onPanResponderRelease: (_event, { dx, vx }) =>
      settle(Math.abs(vx) > FLICK ? vx < 0 : pulledTo(dx) < -BUTTON / 2),
    onPanResponderTerminationRequest: () => false,
    onPanResponderTerminate: close,
  });

  return {
    offset,
    panHandlers,
    close,
    open: () => {
      begin();
      settle(true);
    },
    /** Passes over the click with which a swipe ends in a browser. A press on an open line closes it. */
    press: (onPress: () => void) => {
      if (swiped) swiped = false;
      else if (isOpen) close();
      else onPress();
    },
    forget: () => {
      if (closeOpenLine === close) closeOpenLine = null;
    },
  };
}

const styles = StyleSheet.create({
  under: { ...StyleSheet.absoluteFill, alignItems: 'flex-end' },
  button: { width: BUTTON, flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Lies over the button, which the keyboard comes to after the line.
  face: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.Common_White,
  },
  content: { flex: 1 },
});
