/*
 * Lays out the registration form, while its values, checks and sending come from useRegistration.
 * Each field shows a value from the form and reports a change through "fill", naming only the part
 * that changed. The faults object links a field to its error display and can also move to a field
 * by name. The fields up to the referral code form a chain in which finishing one leads to the
 * next.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';

import { ChoiceField } from '@/components/form/ChoiceField';
import { DateField } from '@/components/form/DateField';
import { InputCheckbox } from '@/components/form/InputCheckbox';
import { leadsTo } from '@/components/form/leadsTo';
import { PasswordField } from '@/components/form/PasswordField';
import { DarkPage } from '@/components/page/DarkPage';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { latestBirthday } from '@/core/text/formRules';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { PersonFields } from '@/shared/account/PersonFields';

import { GenderTiles } from './components/GenderTiles';
import { ReferralCodeField } from './components/ReferralCodeField';
import { useRegistration } from './useRegistration';

export function Register({ route }: ScreenProps<'Register'>) {
  // The parameters are optional because the screen can also be opened without them. A referral
  // code given by the route is handed to the hook, not to the field directly.
  const { form, fill, faults, countries, referral, send, busy } = useRegistration(
    route.params?.referCode,
  );
  // The referral code field is reached through this ref, whereas the other jumps in the chain go
  // by name through faults.goTo.
  const code = useRef<TextInputInstance>(null);

  // The chain runs from the personal fields to the password, its confirmation and the referral
  // code. The handlers use the same names as the fields' faults, so renaming "password" or
  // "confirm_password" means changing both places. The latest birthday is worked out at each
  // render, so the limit does not stay at the value from when the module was loaded.
  return (
    <DarkPage
      heading={"Let's\nGet Started!"}
      text="Join the world's largest community."
      busy={busy}
    >
      <PersonFields
        person={form}
        fill={fill}
        faults={faults}
        countries={countries}
        onEnd={() => faults.goTo('password')}
      />
      <PasswordField
        {...faults.of('password')}
        value={form.password}
        onChangeText={(text) => fill({ password: text })}
        autoComplete="new-password"
        {...leadsTo(() => faults.goTo('confirm_password'))}
      />
      <PasswordField
        {...faults.of('confirm_password')}
        placeholder="Confirm Password"
        value={form.confirm_password}
        onChangeText={(confirm_password) => fill({ confirm_password })}
        autoComplete="new-password"
        {...leadsTo(() => code.current?.focus())}
      />

      <Question text="Which one are you?" />
      <ChoiceField dark {...faults.of('gender')}>
        <GenderTiles chosen={form.gender} onChoose={(gender) => fill({ gender })} />
      </ChoiceField>

      <Question text="How old are you?" />
      <ChoiceField dark {...faults.of('dob')}>
        <DateField
          dark
          title="Date of birth"
          value={form.dob}
          latest={latestBirthday()}
          onChange={(dob) => fill({ dob })}
        />
      </ChoiceField>

      <Question text="Have a referral code?" />
      <ReferralCodeField ref={code} referral={referral} />

      <ChoiceField dark {...faults.of('agreed')}>
        <Terms agreed={form.agreed} onTurn={() => fill({ agreed: !form.agreed })} />
      </ChoiceField>
      <WhiteButton title="Continue" onPress={send} />
      <PressArea role="link" onPress={() => open('Login')} style={styles.login}>
        <Text style={CommonStyle.fontRegular14White}>
          Already have account?{' '}
          <Text style={[CommonStyle.fontMedium14White, styles.link]}>Login</Text>
        </Text>
      </PressArea>
    </DarkPage>
  );
}

const Question = ({ text }: { text: string }) => (
  <Text style={[CommonStyle.fontRegular15White, styles.question]}>{text}</Text>
);

/**
 * Two press areas stand side by side: the checkbox turns the agreement on or off, and the text
 * opens the terms. Reading the terms therefore does not change the agreement. The parent works out
 * the new value by inverting the one in the form.
 */
function Terms({ agreed, onTurn }: { agreed: boolean; onTurn: () => void }) {
  return (
    <View style={styles.terms}>
      <InputCheckbox
        checked={agreed}
        onPress={onTurn}
        label="I agree to Terms & Conditions"
        boxContainerStyle={styles.checkbox}
      />
      <PressArea
        role="link"
        label="Terms & Conditions"
        onPress={() => open('CmsPage', { page: 'Terms' })}
        style={styles.termsText}
      >
        <Text style={CommonStyle.fontRegular14White}>
          I agree to <Text style={styles.link}>Terms & Conditions</Text>
        </Text>
      </PressArea>
    </View>
  );
}

/**
 * The checkbox's minimum width of 44 is not scaled, so its press area does not get narrower on
 * small screens. The terms text may shrink, which lets it wrap beside the checkbox and not run off
 * the row. The link style adds just the underline; nested Text takes its remaining look from the
 * Text around it.
 */
const styles = StyleSheet.create({
  question: { marginTop: moderateScale(8) },
  terms: { flexDirection: 'row', alignItems: 'center', marginTop: moderateScale(4) },
  termsText: { flexShrink: 1 },
  checkbox: { minWidth: 44, paddingLeft: 0 },
  login: { alignSelf: 'center', marginTop: moderateScale(6) },
  link: { textDecorationLine: 'underline' },
});
