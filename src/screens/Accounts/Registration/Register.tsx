import { type RefObject, useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { DropDownSelectText } from '@/components/DropDownSelectText';
import { FilteredField, keep } from '@/components/FilteredField';
import { ImageAssets } from '@/components/ImageAssets';
import { InputCheckbox } from '@/components/InputCheckbox';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EmailField } from '../components/EmailField';
import { PasswordField } from '../components/PasswordField';
import { SignInPage } from '../components/SignInPage';
import { WhiteButton } from '../components/WhiteButton';
import { BirthdayField } from './components/BirthdayField';
import { GenderTiles } from './components/GenderTiles';
import { ReferralCodeField } from './components/ReferralCodeField';
import { keptNumber } from './rules';
import { useRegistration } from './useRegistration';

export function Register({ route }: ScreenProps<'Register'>) {
  const { form, fill, countries, dialling, chooseCountry, referral, send, busy } = useRegistration(
    route.params?.referCode,
  );
  const email = useRef<TextInputInstance>(null);
  const phone = useRef<TextInputInstance>(null);
  const password = useRef<TextInputInstance>(null);
  const repeated = useRef<TextInputInstance>(null);
  const code = useRef<TextInputInstance>(null);

  return (
    <SignInPage
      heading={"Let's\nGet Started!"}
      text="Join the world's largest community."
      busy={busy}
    >
      <FilteredField
        placeholder="Full Name"
        icon={ImageAssets.userIcon}
        value={form.full_name}
        onChangeText={(full_name) => fill({ full_name })}
        filter={keep.letters}
        maxLength={30}
        autoComplete="name"
        autoCapitalize="words"
        {...leadsTo(email)}
      />
      <EmailField
        ref={email}
        value={form.email}
        onChangeText={(text) => fill({ email: text })}
        {...leadsTo(phone)}
      />
      {countries.length > 0 && (
        <FilteredField
          ref={phone}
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
          {...leadsTo(password)}
        />
      )}
      <PasswordField
        ref={password}
        value={form.password}
        onChangeText={(text) => fill({ password: text })}
        autoComplete="new-password"
        {...leadsTo(repeated)}
      />
      <PasswordField
        ref={repeated}
        placeholder="Confirm Password"
        value={form.confirm_password}
        onChangeText={(confirm_password) => fill({ confirm_password })}
        autoComplete="new-password"
        {...leadsTo(code)}
      />

      <Question text="Which one are you?" />
      <GenderTiles chosen={form.gender} onChoose={(gender) => fill({ gender })} />

      <Question text="How old are you?" />
      <BirthdayField value={form.dob} onChange={(dob) => fill({ dob })} />

      <Question text="Have a referral code?" />
      <ReferralCodeField ref={code} referral={referral} />

      <Terms agreed={form.agreed} onTurn={() => fill({ agreed: !form.agreed })} />
      <WhiteButton title="Continue" onPress={send} />
      <PressArea role="link" hitSlop={8} onPress={() => open('Login')} style={styles.login}>
        <Text style={CommonStyle.fontRegular14White}>
          Already have account?{' '}
          <Text style={[CommonStyle.fontMedium14White, styles.link]}>Login</Text>
        </Text>
      </PressArea>
    </SignInPage>
  );
}

/** Lets the return key move on to another field. */
const leadsTo = (next: RefObject<TextInputInstance | null>) => ({
  returnKeyType: 'next' as const,
  submitBehavior: 'submit' as const,
  onSubmitEditing: () => next.current?.focus(),
});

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
        hitSlop={8}
        onPress={() => open('CmsPage', { page: 'Terms' })}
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
  checkbox: { paddingLeft: 0 },
  login: { alignSelf: 'center', marginTop: moderateScale(6) },
  link: { textDecorationLine: 'underline' },
});
