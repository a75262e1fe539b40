/*
 * Renders nothing itself: while `visible` is true, an effect keeps Android's own dialog open, and
 * its answer comes back through `onPick` or `onCancel`.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import { type DateTimePickerProps, EARLIEST, startingDate } from './datePicking';

/** The system's own dialog. It opens whenever `visible` becomes true. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { mode, visible } = props;
  // Effect events see the latest props without being dependencies of the effect. A parent that
  // passes new callbacks on a render therefore doesn't close and reopen the dialog.
  const pick = useEffectEvent((date: Date) => props.onPick(date));
  const cancel = useEffectEvent(() => props.onCancel());
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      value: startingDate(props),
      minimumDate: props.minimumDate ?? EARLIEST,
      maximumDate: props.maximumDate,
      onValueChange: (_event, date) => pick(date),
      onDismiss: () => cancel(),
    }),
  );

  useEffect(() => {
    if (!visible) return;
    open();
    // Runs when `visible` becomes false, `mode` changes or the component unmounts.
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [visible, mode]);

  return null;
}
