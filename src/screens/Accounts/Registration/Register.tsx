import { useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';

import { ChoiceField } from '@/components/ChoiceField';
import { DarkPage } from '@/components/DarkPage';
import { DateField } from '@/components/DateField';
import { CommonStyle } from '@/components/CommonStyle';
import { DropDownSelectText } from '@/components/DropDownSelectText';
import { FilteredField, keep } from '@/components/FilteredField';
import { ImageAssets } from '@/components/ImageAssets';
import { InputCheckbox } from '@/components/InputCheckbox';
import { PasswordField } from '@/components/PasswordField';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { WhiteButton } from '@/components/WhiteButton';
import { latestBirthday } from '@/core/formRules';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EmailField } from '../components/EmailField';
import { GenderTiles } from './components/GenderTiles';
import { ReferralCodeField } from './components/ReferralCodeField';
import { keptNumber } from './rules';
import { useRegistration } from './useRegistration';

export function Register({ route }: ScreenProps<'Register'>) {
  const { form, fill, faults, countries, dialling, chooseCountry, referral, send, busy } =
    useRegistration(route.params?.referCode);
  const code = useRef<TextInputInstance>(null);
  /** Lets the return key move on to another field. */
  const leadsTo = (goOn: () => void) => ({
    returnKeyType: 'next' as const,
    submitBehavior: 'submit' as const,
    onSubmitEditing: goOn,
  });

  return (
    <DarkPage
      heading={"Let's\nGet Started!"}
      text="Join the world's largest community."
      busy={busy}
    >
      <FilteredField
        {...faults.of('full_name')}
        placeholder="Full Name"
        icon={ImageAssets.userIcon}
        value={form.full_name}
        onChangeText={(full_name) => fill({ full_name })}
        filter={keep.letters}
        maxLength={30}
        autoComplete="name"
        autoCapitalize="words"
        {...leadsTo(() => faults.goTo('email'))}
      />
      <EmailField
        {...faults.of('email')}
        value={form.email}
        onChangeText={(text) => fill({ email: text })}
        {...leadsTo(() => faults.goTo('phone'))}
      />
      {countries.length > 0 && (
        <FilteredField
          {...faults.of('phone')}
          placeholder="Mobile Number"
          before={
            <View style={styles.dialling}>
              <DropDownSelectText
                data={countries}
                selectedValue={dialling.code}
                onChange={chooseCountry}
              />
            </View>
          }
          value={form.phone}
          onChangeText={(text) => fill({ phone: text })}
          filter={(text) => keptNumber(text, dialling.code)}
          maxLength={dialling.digits}
          keyboardType="phone-pad"
          autoComplete="tel-national"
          {...leadsTo(() => faults.goTo('password'))}
        />
      )}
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

const styles = StyleSheet.create({
  // The code begins where the other fields have their icons.
  dialling: { marginHorizontal: moderateScale(-14) },
  question: { marginTop: moderateScale(8) },
  terms: { flexDirection: 'row', alignItems: 'center', marginTop: moderateScale(4) },
  termsText: { flexShrink: 1 },
  checkbox: { minWidth: 44, paddingLeft: 0 },
  login: { alignSelf: 'center', marginTop: moderateScale(6) },
  link: { textDecorationLine: 'underline' },
});
