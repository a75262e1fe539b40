/*
 * Shows date or time wheels with two buttons in a modal window. The card inside holds the chosen
 * date as its own state, and the parent hears of it only when Confirm is pressed. Cancel and the
 * system's request to close both end in `onCancel`. The parent closes the window by changing
 * `visible`, as nothing here does so.
 */
import Wheels from '@react-native-community/datetimepicker';
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { type DateTimePickerProps, EARLIEST, startingDate } from './datePicking';

/** Asks for a day or a time of day, above everything else. */
export function DateTimePicker(props: DateTimePickerProps): ReactNode {
  return (
    <Modal visible={props.visible} transparent animationType="fade" onRequestClose={props.onCancel}>
      <View style={styles.backdrop}>
        <Card {...props} />
      </View>
    </Modal>
  );
}

function Card(props: DateTimePickerProps) {
  // Only the value from the card's first render counts; later changes of the props don't move the
  // wheels. With no minimum, a value in 1890 starts at 1 January 1900, and that is the date
  // Confirm hands over if the wheels aren't turned.
  const [date, setDate] = useState(startingDate(props));
  // The keyboard would cover the wheels.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View style={styles.card}>
      <Wheels
        mode={props.mode}
        display="spinner"
        themeVariant="light"
        value={date}
        minimumDate={props.minimumDate ?? EARLIEST}
        maximumDate={props.maximumDate}
        onValueChange={(_event, chosen) => setDate(chosen)}
      />
      <View style={styles.buttons}>
        <Pressable accessibilityRole="button" onPress={props.onCancel} style={styles.button}>
          <Text style={styles.cancel}>Cancel</Text>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          onPress={() => props.onPick(date)}
          style={styles.button}
        >
          <Text style={styles.confirm}>Confirm</Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0008' },
  // As wide as the wheels, which have the same width on all phones and leave little room beside them.
  card: { alignItems: 'center', paddingVertical: 16, borderRadius: 16, backgroundColor: '#fff' },
  buttons: { alignSelf: 'flex-end', flexDirection: 'row', paddingHorizontal: 16 },
  button: { padding: 12 },
  cancel: { fontSize: 16, color: '#555' },
  confirm: { fontSize: 16, fontWeight: 'bold', color: '#9A141A' },
});
