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
import { isSecondTap } from './secondTap';
import { useReach } from './useReach';

interface PressAreaProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What a press does, for screen readers. Needed if the content is a picture without text. */
  label?: string;
  /** The content doesn't dim while it is pressed or under the mouse. */
  quiet?: boolean;
  /**
   * A double press counts as one. For buttons that remove their own row, or open something in their place:
   * the second half would hit whatever is there then.
   */
  once?: boolean;
  /** For a button that can stay pressed: whether it is. */
  'aria-pressed'?: boolean;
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
export function PressArea(props: PressAreaProps) {
  const { label, quiet = false, once = false, onPress, style, ...rest } = props;
  const reach = useReach();
  return (
    <Pressable
      {...reach}
      {...pressKey}
      role="button"
      aria-label={label}
      // Phones know no pressed buttons, but selected ones.
      accessibilityState={{ selected: rest['aria-pressed'] }}
      {...rest}
      onPress={once ? (event) => !isSecondTap(event) && onPress?.(event) : onPress}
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
