import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { DateField } from '@/components/DateField';
import { DropDownSelectText } from '@/components/DropDownSelectText';
import { ImageAssets } from '@/components/ImageAssets';
import { InputCheckbox } from '@/components/InputCheckbox';
import { TextInputComp } from '@/components/TextInputComp';

import { countries } from './countries';
import { Section } from './Section';

export function LightForms() {
  const [text, setText] = useState('');
  const [day, setDay] = useState('');
  const [code, setCode] = useState('91');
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
      <View style={styles.row}>
        <DropDownSelectText edit data={countries} selectedValue={code} onChange={setCode} />
        <View style={styles.row}>
          <InputCheckbox label="Vegetarian" checked={ticked} onPress={() => setTicked(!ticked)} />
          <Text style={CommonStyle.fontRegular13}>Vegetarian</Text>
        </View>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
