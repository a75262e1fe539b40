/*
 * Stacks what a screen needs around its content. The outer frame pads for the safe area, the
 * keyboard view inside it makes room for the keyboard, and the innermost view turns taps into
 * hiding the keyboard. The content gets `StatusBarHeight` through `TopRoom`, the same height that
 * the frame subtracts from its top padding. Unless the API type is 'live', a small dot lies over
 * the lower right corner.
 */
import type { ReactNode } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { ApiList } from '@/core/connection/ApiList';
import { platformName } from '@/platform/system/device';

import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { StatusBarHeight } from '../theme/ScreenSizing';
import { TopRoom } from '../theme/topRoom';

interface ScreenWrapperProps {
  children?: ReactNode;
  /**
   * Applied after the frame's own styles, so a padding given here replaces that of the safe area.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** The outer view of most screens. It respects the safe area and the keyboard; a tap hides the keyboard. */
export function ScreenWrapper({ children, containerStyles }: ScreenWrapperProps) {
  // Children are asked first whether they want a touch, so buttons still work while the keyboard
  // is open.
  return (
    <View style={[styles.frame, containerStyles]}>
      <KeyboardAvoidingView
        behavior={platformName === 'ios' ? 'padding' : 'height'}
        style={styles.content}
      >
        <View
          style={styles.content}
          onStartShouldSetResponder={() => Keyboard.isVisible()}
          onResponderRelease={() => Keyboard.dismiss()}
        >
          <TopRoom value={StatusBarHeight}>{children}</TopRoom>
        </View>
      </KeyboardAvoidingView>
      {ApiList.TYPE !== 'live' && (
        <View style={[styles.build, ApiList.TYPE === 'dev' && styles.development]} />
      )}
    </View>
  );
}

const GROUND = '#631112';

/**
 * With a top edge of 47 and a status bar of 20, the frame adds 27; with 24 and 24 it adds nothing.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    // On Android the backgrounds of the screens already leave room for the status bar.
    paddingTop: Math.max(0, edges.top - StatusBarHeight),
    paddingRight: edges.right,
    paddingBottom: edges.bottom,
    paddingLeft: edges.left,
    backgroundColor: GROUND,
  },
  content: { flex: 1, backgroundColor: GROUND },
  build: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.Common_White,
    pointerEvents: 'none',
  },
  development: { backgroundColor: Colors.YELLOW },
});
