import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { pressKey } from './pressKey';
import { useReach } from './useReach';

interface PressAreaProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What it does, where it shows a picture instead of a text. */
  label?: string;
  /** Doesn't dim when pressed or pointed at. */
  quiet?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ViewInstance>;
}

/** Browsers also say when the pointer rests on it. */
type PressState = PressableStateCallbackType & { hovered?: boolean };

/**
 * What can be pressed: a button, unless another role is given. It dims while pressed, and a small one
 * reaches beyond its edges.
 */
export function PressArea({ label, quiet = false, style, ...rest }: PressAreaProps) {
  const reach = useReach();
  return (
    <Pressable
      {...reach}
      {...pressKey}
      role="button"
      aria-label={label}
      {...rest}
      style={({ pressed, hovered }: PressState) => [
        style,
        hovered && !quiet && styles.hovered,
        pressed && !quiet && styles.pressed,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  hovered: { opacity: 0.85 },
  pressed: { opacity: 0.5 },
});
