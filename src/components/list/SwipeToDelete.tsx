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

import { useNativeDriver } from '@/platform/screen/animation';

import { Icon } from '../picture/Icon';
import { ImageAssets } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';

interface SwipeToDeleteProps {
  /** What is deleted, for screen readers. */
  name: string;
  onPress: () => void;
  onLongPress?: () => void;
  onDelete: () => void;
  /** A button at the right end of the row. */
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row with a hidden delete button. It appears when the row is swiped to the left, by finger or mouse. */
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
  const remove = () => {
    line.close();
    onDelete();
  };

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
          // Shows the button when the Tab key reaches it.
          onFocus={line.open}
          onBlur={line.close}
          onPress={remove}
          // Without this, an iPhone's screen reader presses by a touch, which would hit the row above.
          onAccessibilityTap={remove}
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

/** Closes the open row. Only one row can be open at a time. */
let closeOpenLine: (() => void) | null = null;

function createLine() {
  const offset = new Animated.Value(0);
  let isOpen = false;
  let swiped = false;

  const settle = (opens: boolean) => {
    isOpen = opens;
    const toValue = opens ? -BUTTON : 0;
    Animated.spring(offset, { toValue, overshootClamping: true, useNativeDriver }).start();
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
    /** Handles a press on the row. In a browser, each swipe ends with a click, which is ignored. */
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
  // Covers the button. The button comes later in the document, so the Tab key reaches the row first.
  face: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.Common_White,
  },
  content: { flex: 1 },
});
