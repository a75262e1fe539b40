import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { FormPageContext } from '../keyboard/FormPage';
import { showField } from '../keyboard/showField';
import { moderateScale } from '../theme/ScreenSizing';
import { Fault, faultColor, useSaidFault } from './Fault';
import type { FieldHandle } from './useFaults';

interface ChoiceFieldProps {
  fault?: string;
  ref?: Ref<FieldHandle>;
  /** For a dark background. */
  dark?: boolean;
  /** Anything that is pressed instead of typed into, such as tiles, a date or a tick box. */
  children: ReactNode;
}

/** Shows the error of a field without text input, and lets the form scroll to it. See `useFaults`. */
export function ChoiceField({ fault, ref, dark = false, children }: ChoiceFieldProps) {
  const box = useRef<ViewInstance>(null);
  const page = useContext(FormPageContext);
  const { id, said } = useSaidFault(fault);
  useImperativeHandle(ref, () => ({
    focus: () => box.current && showField(box.current, page?.current),
  }));

  return (
    <View
      ref={box}
      role="group"
      {...said}
      style={fault && [styles.marked, { borderColor: faultColor(dark) }]}
    >
      {children}
      <Fault dark={dark} id={id} text={fault} />
    </View>
  );
}

const AROUND = moderateScale(6);

const styles = StyleSheet.create({
  // The frame is drawn around the field without moving it.
  marked: {
    gap: AROUND,
    margin: -AROUND - 1,
    padding: AROUND,
    borderWidth: 1,
    borderRadius: moderateScale(12),
  },
});
