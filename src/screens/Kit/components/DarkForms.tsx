/*
 * Draws a set of form fields over a background picture, with their dark variants where a field
 * asks for one. Every field is controlled: its value lives in state here and comes back through
 * the setter. The dialling code and the phone number are two separate values, although the picker
 * for one sits inside the field of the other. The code step shares its countdown with the resend
 * handler, which empties the typed code and starts the countdown again.
 */
import { useState } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { CodeStep } from '@/components/form/CodeStep';
import { DropdownComp } from '@/components/form/DropdownComp';
import { DropDownSelectText } from '@/components/form/DropDownSelectText';
import { FilteredField, keep } from '@/components/form/FilteredField';
import { SwitchRow } from '@/components/form/SwitchRow';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { useCountdown } from '@/components/text/useCountdown';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { countries } from './countries';
import { Section } from './Section';

export function DarkForms() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [phone, setPhone] = useState('');
  // Holds a `std_code` from `countries`, not a country code: '91' is the row of India. It is a
  // string, like the codes in that list.
  const [dial, setDial] = useState('91');
  const [code, setCode] = useState('');
  // One countdown object goes both to CodeStep and to the resend handler. A second call of the
  // hook would give the handler a countdown other than the one on display.
  const countdown = useCountdown(5);
  // Keeps the `country_code` of the chosen row, such as 'IN', and drops the rest. This has to be
  // the same field that `rowOf` uses as the id, or the value would no longer match a row.
  const [home, setHome] = useState('');
  // A key of the choices, as a string: '1' is 'Vegetarian'.
  const [diet, setDiet] = useState('1');
  const [news, setNews] = useState(true);

  return (
    <Section title="Dark forms">
      <ImageBackground source={ImageAssets.wrapperImg} style={styles.ground}>
        <FilteredField
          placeholder="Email Address"
          icon={ImageAssets.email}
          maxLength={40}
          keyboardType="email-address"
          value={email}
          onChangeText={setEmail}
        />
        <FilteredField
          secret
          placeholder="Password"
          icon={Pictures.lock}
          maxLength={14}
          value={password}
          onChangeText={setPassword}
        />
        <FilteredField
          placeholder="Mobile Number"
          keyboardType="number-pad"
          filter={keep.digits}
          maxLength={10}
          value={phone}
          onChangeText={setPhone}
          before={<DropDownSelectText data={countries} selectedValue={dial} onChange={setDial} />}
        />
        <DropdownComp
          label="Living in"
          title="Select a country"
          options={countries}
          rowOf={({ country_code, country_name }) => ({ id: country_code, name: country_name })}
          value={home}
          onChange={({ country_code }) => setHome(country_code)}
        />
        <ChoiceChips
          dark
          title="Diet"
          choices={{ 1: 'Vegetarian', 2: 'Vegan' }}
          value={diet}
          onChange={setDiet}
        />
        <SwitchRow dark label="News by email" on={news} onChange={setNews} />
        <CodeStep
          code={code}
          onChangeCode={setCode}
          countdown={countdown}
          onResend={() => {
            // Digits typed for the earlier code are removed, so the field is empty for the new
            // one.
            setCode('');
            countdown.start();
          }}
        >
          <ButtonComp
            title="Verify"
            btnContainerStyle={{ backgroundColor: Colors.Common_White }}
            titleStyle={{ color: Colors.RED }}
          />
        </CodeStep>
      </ImageBackground>
    </Section>
  );
}

/**
 * The rounded corners belong to the outer view while the picture is a layer inside it, so
 * `overflow: 'hidden'` is needed to cut the picture to the same corners.
 */
const styles = StyleSheet.create({
  ground: {
    gap: moderateScale(14),
    padding: moderateScale(15),
    borderRadius: moderateScale(12),
    overflow: 'hidden',
  },
});
