import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '../picture/Icon';
import { ImageAssets, Pictures } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { DateTimePicker } from './DateTimePicker';
import { fieldBox, formLook } from './formLook';

/** The format of the value and the format on the screen. */
const forms = {
  date: { kept: 'YYYY-MM-DD', shown: 'DD-MM-YYYY', picture: () => ImageAssets.calender },
  time: { kept: 'HH:mm:[00]', shown: 'HH:mm:ss', picture: () => Pictures.clock_white },
};

interface DateFieldProps {
  mode?: keyof typeof forms;
  /** Shown above the field, but not on a dark background, where the form has a question there. */
  title: string;
  /** Shown while the field is empty. */
  placeholder?: string;
  /** "2024-12-31" or "18:30:00"; "" if the field is empty. */
  value: string;
  onChange: (value: string) => void;
  earliest?: Date;
  latest?: Date;
  disabled?: boolean;
  dark?: boolean;
}

/** A field for a day or a time. It opens the device's own picker. */
export function DateField(props: DateFieldProps) {
  const { mode = 'date', title, value, onChange, earliest } = props;
  // Phones have no picker for limits that exclude each other, for example after a journey to another time zone.
  const latest = earliest && props.latest && props.latest < earliest ? earliest : props.latest;
  const { disabled = false, dark = false } = props;
  const form = forms[mode];
  const look = formLook(!dark);
  const [picking, setPicking] = useState(false);
  const moment = dayjs(value && mode === 'time' ? `2000-01-01T${value}` : value);
  const shown = moment.isValid() ? moment.format(form.shown) : undefined;

  const pick = (date: Date) => {
    setPicking(false);
    onChange(dayjs(date).format(form.kept));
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
          dark ? fieldBox : styles.lightField,
          { backgroundColor: look.ground, borderColor: look.edge },
          disabled && styles.disabled,
        ]}
      >
        <Text
          style={[
            dark ? CommonStyle.fontRegular15White : CommonStyle.fontRegular14,
            !shown && { color: look.hint },
          ]}
        >
          {shown ?? props.placeholder ?? form.shown}
        </Text>
        <Icon
          source={form.picture()}
          size={18}
          color={dark ? Colors.Common_White : Colors.Common_Red}
        />
      </PressArea>
      <DateTimePicker
        mode={mode}
        value={moment.isValid() ? moment.toDate() : (latest ?? new Date())}
        minimumDate={earliest}
        maximumDate={latest}
        visible={picking}
        onPick={pick}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...CommonStyle.fontRegular12, marginBottom: moderateScale(5) },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: moderateScale(8),
  },
  lightField: {
    minHeight: 44,
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
  },
  disabled: { opacity: 0.4 },
});
