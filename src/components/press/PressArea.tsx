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
  /** What a press does, for screen readers. Needed if the content is a picture without text. */
  label?: string;
  /** The content doesn't dim while it is pressed or under the mouse. */
  quiet?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ViewInstance>;
}

/** Browsers also tell whether the mouse is over the view. */
type PressState = PressableStateCallbackType & { hovered?: boolean };

/**
 * Makes its content pressable. The role is "button" unless another one is given. A small view can also be
 * pressed slightly beside its edges.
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
