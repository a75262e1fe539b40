/*
 * Shows three ways of picking a value: chips, a sheet of options opened by a button, and a
 * counter. Each control takes its value from state held here and reports changes through a setter,
 * so the choices last as long as the component is mounted. The button's title is the chosen
 * language itself, which makes a pick in the sheet visible at once.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { Counter } from '@/components/form/Counter';
import { OptionSheet } from '@/components/overlay/OptionSheet';
import { ButtonComp } from '@/components/press/ButtonComp';
import { CommonStyle } from '@/components/theme/CommonStyle';

import { Section } from './Section';

/**
 * Object keys are strings at run time, so the state for these is a string too: '2' selects 'In
 * Relationship'.
 */
const relations = {
  1: 'Single',
  2: 'In Relationship',
  3: 'Married',
  4: 'Separated',
  5: 'Divorced',
};
/**
 * Each name also serves as its row's id, so the names must stay distinct.
 */
const languages = ['English', 'Hindi', 'Kannada', 'Malayalam', 'Marathi', 'Tamil', 'Telugu'];

export function Choices() {
  const [relation, setRelation] = useState('2');
  const [language, setLanguage] = useState('Hindi');
  const [candles, setCandles] = useState(1);
  const [open, setOpen] = useState(false);

  return (
    <Section title="Choices">
      <ChoiceChips
        title="Relationship"
        choices={relations}
        value={relation}
        onChange={setRelation}
      />
      <ButtonComp title={language} onPress={() => setOpen(true)} />
      <OptionSheet
        open={open}
        title="Language"
        height={0.6}
        options={languages}
        rowOf={(name) => ({ id: name, name })}
        chosen={language}
        onPress={setLanguage}
        onClose={() => setOpen(false)}
      />
      <View style={CommonStyle.rowSpaceBtwCenter}>
        <Text style={CommonStyle.fontRegular14}>Candles</Text>
        <Counter label="Candles" unit="candle" count={candles} most={3} onChange={setCandles} />
      </View>
    </Section>
  );
}
