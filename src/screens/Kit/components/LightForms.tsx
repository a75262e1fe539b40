/*
 * Shows the light variants of the form fields, each controlled by state held here. Several start
 * with a value and others start empty, so both looks can be seen side by side. The two text inputs
 * share one state, so typing in either changes both. The resend control and its handler work on
 * the same countdown.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DateField } from '@/components/form/DateField';
import { DropDownSelectText } from '@/components/form/DropDownSelectText';
import { InputCheckbox } from '@/components/form/InputCheckbox';
import { OtpComponent } from '@/components/form/OtpComponent';
import { PasswordField } from '@/components/form/PasswordField';
import { ResendCode } from '@/components/form/ResendCode';
import { TextInputComp } from '@/components/form/TextInputComp';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { useCountdown } from '@/components/text/useCountdown';
import { CommonStyle } from '@/components/theme/CommonStyle';

import { countries } from './countries';
import { Section } from './Section';

export function LightForms() {
  // Feeds both the address field and the search field.
  const [text, setText] = useState('');
  const [day, setDay] = useState('');
  // Time is kept as text with hours, minutes and seconds, here half past six in the evening. The
  // day above is text as well, so neither state holds a Date.
  const [time, setTime] = useState('18:30:00');
  // A dialling code in the form of `std_code` in `countries`; '91' is the row of India.
  const [code, setCode] = useState('91');
  const [password, setPassword] = useState('');
  // Starts with two digits, so the code field is drawn partly filled.
  const [digits, setDigits] = useState('12');
  // Resending here only restarts the countdown. The digits stay, unlike in the dark forms, where
  // the code is emptied as well.
  const countdown = useCountdown(5);
  const [ticked, setTicked] = useState(true);

  return (
    <Section title="Light forms">
      <TextInputComp label="Full address" value={text} onChangeTxt={setText} placeholder="Street" />
      <TextInputComp
        leftImg={ImageAssets.search}
        value={text}
        onChangeTxt={setText}
        placeholder="Search"
      />
      <DateField title="First day" value={day} onChange={setDay} />
      <DateField mode="time" title="Begins at" value={time} onChange={setTime} />
      <View style={styles.row}>
        <DropDownSelectText edit data={countries} selectedValue={code} onChange={setCode} />
        <View style={styles.row}>
          <InputCheckbox label="Vegetarian" checked={ticked} onPress={() => setTicked(!ticked)} />
          <Text style={CommonStyle.fontRegular13}>Vegetarian</Text>
        </View>
      </View>
      <PasswordField light value={password} onChangeText={setPassword} />
      <OtpComponent light value={digits} onChangeText={setDigits} />
      <ResendCode light countdown={countdown} onResend={() => countdown.start()} />
    </Section>
  );
}

/**
 * Used twice, one inside the other: the outer row pushes the code picker and the checkbox group to
 * opposite ends, and the inner one keeps the checkbox beside its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
