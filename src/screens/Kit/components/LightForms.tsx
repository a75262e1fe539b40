import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { DateField } from '@/components/DateField';
import { DropDownSelectText } from '@/components/DropDownSelectText';
import { ImageAssets } from '@/components/ImageAssets';
import { InputCheckbox } from '@/components/InputCheckbox';
import { OtpComponent } from '@/components/OtpComponent';
import { PasswordField } from '@/components/PasswordField';
import { ResendCode } from '@/components/ResendCode';
import { TextInputComp } from '@/components/TextInputComp';
import { useCountdown } from '@/components/useCountdown';

import { countries } from './countries';
import { Section } from './Section';

export function LightForms() {
  const [text, setText] = useState('');
  const [day, setDay] = useState('');
  const [time, setTime] = useState('18:30:00');
  const [code, setCode] = useState('91');
  const [password, setPassword] = useState('');
  const [digits, setDigits] = useState('12');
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
