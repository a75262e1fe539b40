/*
 * Shows a birthday as a pressable field and opens a date picker that ends at the youngest age
 * allowed. The parent owns the value, and this component keeps just the picker's visibility and
 * the latest date. Dates go in and out as "YYYY-MM-DD", while the person sees day, month and year.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { DateTimePicker } from '@/platform/DateTimePicker';

/** 18 years of 365 days. */
const DAYS_OF_AGE = 6570;
/**
 * Stands in the field until a day is chosen, and shows the order in which the date will appear.
 */
const EMPTY = 'DD-MM-YYYY';

interface BirthdayFieldProps {
  /** "YYYY-MM-DD", or "" */
  value: string;
  /**
   * Called with "YYYY-MM-DD" when a day is picked, and not when the picker is cancelled.
   */
  onChange: (day: string) => void;
}

export function BirthdayField({ value, onChange }: BirthdayFieldProps) {
  const [picking, setPicking] = useState(false);
  // The function form computes the limit once, when the field is first drawn, so it stays the same
  // Date across later renders.
  const [latest] = useState(() => dayjs().subtract(DAYS_OF_AGE, 'day').toDate());
  // "1990-02-28" is shown as "28-02-1990".
  const shown = value ? dayjs(value).format('DD-MM-YYYY') : EMPTY;

  const pick = (date: Date) => {
    setPicking(false);
    onChange(dayjs(date).format('YYYY-MM-DD'));
  };

  // With no value the picker opens at the latest allowed day, so its starting point is within the
  // limit.
  return (
    <>
      <PressArea
        label={`Date of birth: ${value ? shown : 'none chosen'}`}
        onPress={() => setPicking(true)}
        style={styles.field}
      >
        <Text style={[CommonStyle.fontRegular15White, !value && styles.empty]}>{shown}</Text>
        <Image source={Pictures.calendar} style={styles.icon} />
      </PressArea>
      <DateTimePicker
        mode="date"
        value={value ? dayjs(value).toDate() : latest}
        maximumDate={latest}
        visible={picking}
        onPick={pick}
        onCancel={() => setPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: moderateScale(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.White_Opacity_10,
  },
  empty: { color: Colors.White_Opacity_68 },
  icon: { width: moderateScale(18), height: moderateScale(18), tintColor: Colors.Common_White },
});
