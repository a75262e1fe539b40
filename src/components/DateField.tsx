/*
 * Shows a day as a pressable field and opens the platform's date picker on a press. The chosen day
 * belongs to the caller: it comes in as value, and a pick goes out through onChange, so the field
 * changes only when the caller passes the new value back. The one state held here is whether the
 * picker is visible.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DateTimePicker } from '@/platform/DateTimePicker';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Pictures } from './ImageAssets';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface DateFieldProps {
  /** Stands above the field, unless the ground is dark: there a question does. */
  title: string;
  /** "YYYY-MM-DD", or "" */
  value: string;
  /**
   * Gets the day in the same form as value, so it can be stored and passed back as it is.
   */
  onChange: (day: string) => void;
  earliest?: Date;
  /**
   * The last day the picker offers, and also the day it opens at while none is chosen; without it
   * that is today.
   */
  latest?: Date;
  disabled?: boolean;
  dark?: boolean;
}

/** A day, chosen in the device's own way. */
export function DateField(props: DateFieldProps) {
  const { title, value, onChange, earliest, latest, disabled = false, dark = false } = props;
  const [picking, setPicking] = useState(false);
  // null makes an invalid day, which stands for "none chosen"; undefined would have meant the
  // present moment.
  const day = dayjs(value || null);
  // "2024-03-09" is shown as "09-03-2024". An empty or unreadable value gives undefined, which
  // brings the faint placeholder and "none chosen" for screen readers.
  const shown = day.isValid() ? day.format('DD-MM-YYYY') : undefined;

  // Formats in local time, as value is read in local time too. Going through UTC could move a
  // local midnight to the day before.
  const pick = (date: Date) => {
    setPicking(false);
    onChange(dayjs(date).format('YYYY-MM-DD'));
  };

  return (
    <View>
      {!dark && <Text style={styles.title}>{title}</Text>}
      <PressArea
        label={`${title}: ${shown ?? 'none chosen'}`}
        disabled={disabled}
        onPress={() => setPicking(true)}
        style={[
          styles.field,
          dark ? styles.darkField : styles.lightField,
          disabled && styles.disabled,
        ]}
      >
        <Text
          style={[
            dark ? CommonStyle.fontRegular15White : CommonStyle.fontRegular14,
            !shown && (dark ? styles.darkEmpty : styles.lightEmpty),
          ]}
        >
          {shown ?? 'DD-MM-YYYY'}
        </Text>
        <Image
          source={Pictures.calendar}
          tintColor={dark ? Colors.Common_White : Colors.Common_Red}
          style={styles.icon}
        />
      </PressArea>
      <DateTimePicker
        mode="date"
        value={day.isValid() ? day.toDate() : (latest ?? new Date())}
        minimumDate={earliest}
        maximumDate={latest}
        visible={picking}
        onPick={pick}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}

/**
 * The light and dark looks differ in ground, border and height; what they share stands in field,
 * and the disabled look is laid over either.
 */
const styles = StyleSheet.create({
  title: {
    ...CommonStyle.fontRegular12,
    marginBottom: moderateScale(5),
    marginLeft: moderateScale(5),
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: moderateScale(8),
  },
  darkField: {
    minHeight: moderateScale(50),
    paddingHorizontal: moderateScale(16),
    backgroundColor: Colors.White_Opacity_10,
  },
  lightField: {
    minHeight: 44,
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.GREY9898,
  },
  disabled: { opacity: 0.4 },
  darkEmpty: { color: Colors.White_Opacity_68 },
  lightEmpty: { color: Colors.GREY8080 },
  icon: { width: moderateScale(18), height: moderateScale(18) },
});
