import { useId } from 'react';
import { Text } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';

/** Connects an error with its field for screen readers. Pass `said` to the field, and `id` to `Fault`. */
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
  /** For a dark background. */
  dark?: boolean;
}

/** The error message below a field. Draws nothing if there is no error. */
export function Fault({ id, text, dark = false }: FaultProps) {
  if (!text) return null;
  return (
    <Text id={id} style={[CommonStyle.fontRegular12, { color: faultColor(dark) }]}>
      {text}
    </Text>
  );
}

export const faultColor = (dark: boolean) => (dark ? Colors.Fault_Yellow : Colors.RED);
