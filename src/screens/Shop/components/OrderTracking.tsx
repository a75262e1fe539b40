/*
 * Shows a bottom sheet with a fixed list of delivery steps, each with a tick that tells whether it
 * is done. It takes no order and loads nothing, so the content is the same wherever it is opened.
 * Its single prop, `onClose`, goes straight to the sheet.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { RoundTick } from './RoundTick';

/**
 * Listed from first to last, as they are drawn. Each `text` is also the React key of its row, so
 * no two steps may share one. A step without a `note` gets no second line.
 */
const steps = [
  { text: 'Ordered Sunday, 10 Jul', isDone: true },
  { text: 'Monday, 11 Jul', note: 'Item shipped to nearest delivery center', isDone: true },
  { text: 'Shipped on 12 Jul', isDone: true },
  { text: 'Arriving Today, 18 Jul', isDone: false },
];

/** A sample of how a parcel will be tracked. The server doesn't offer this yet. */
export const OrderTracking = ({ onClose }: { onClose: () => void }) => (
  <BottomSheet title="Track Item" onClose={onClose} style={styles.sheet}>
    <Text style={CommonStyle.fontRegular12}>Tracking No : 4058812207</Text>
    {steps.map(({ text, note, isDone }) => (
      <View key={text} style={styles.step}>
        <RoundTick ticked={isDone} color={Colors.GREEN_TEXT} />
        <View>
          <Text style={CommonStyle.fontMedium14Grey}>{text}</Text>
          {note !== undefined && <Text style={CommonStyle.fontRegular12}>{note}</Text>}
        </View>
      </View>
    ))}
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { minHeight: 300 },
  step: {
    ...inRow(12),
    paddingVertical: moderateScale(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
});
