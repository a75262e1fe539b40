import { useId } from 'react';
import { Text } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

/** Lets screen readers read a fault with its field: the field takes `said`, and `Fault` takes `id`. */
export function useSaidFault(fault: string | undefined) {
  const id = useId();
  const said = fault
    ? { 'aria-invalid': true, 'aria-describedby': id, accessibilityHint: fault }
    : undefined;
  return { id, said };
}

interface FaultProps {
  id: string;
  text: string | undefined;
  /** For a dark ground. */
  dark?: boolean;
}

/** Below a field: what is wrong with it, if anything. */
export function Fault({ id, text, dark = false }: FaultProps) {
  if (!text) return null;
  return (
    <Text id={id} style={[CommonStyle.fontRegular12, { color: faultColor(dark) }]}>
      {text}
    </Text>
  );
}

export const faultColor = (dark: boolean) => (dark ? Colors.GOLDEN_YELLOW : Colors.RED);
