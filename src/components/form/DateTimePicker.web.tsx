import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type DateTimePickerProps, startingDate } from '@/platform/views/datePicking';

import { Dialog } from '../overlay/Dialog';
import { dayParts, timeParts } from './dateParts';
import { Wheel } from './Wheel';

/** A dialog that asks for a day or a time with wheels, like those of some phones. */
export function DateTimePicker(props: DateTimePickerProps) {
  return props.visible ? <Wheels {...props} /> : null;
}

function Wheels(props: DateTimePickerProps) {
  const { mode, onPick, onCancel } = props;
  const [date, setDate] = useState(startingDate(props));
  const isDay = mode === 'date';
  const parts = isDay ? dayParts(date, props) : timeParts(date);
  const pick = () => onPick(date);
  return (
    <Dialog
      title={isDay ? 'Choose a date' : 'Choose a time'}
      text={isDay ? inWords(date) : undefined}
      onConfirm={pick}
      onCancel={onCancel}
    >
      <View style={styles.wheels}>
        {parts.map(({ dateWith, ...part }, index) => (
          <Wheel
            key={part.label}
            {...part}
            autoFocus={index === 0}
            onChange={(option) => setDate(startingDate({ ...props, value: dateWith(option) }))}
            onEnter={pick}
          />
        ))}
      </View>
    </Dialog>
  );
}

/** The date with the day of the week, which helps to choose the right day. */
const inWords = (date: Date) =>
  date.toLocaleDateString('en-GB', {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

const styles = StyleSheet.create({
  // With large texts, the wheels need more than one row.
  wheels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
