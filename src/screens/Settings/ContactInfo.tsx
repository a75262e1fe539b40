/*
 * Shows the member's email address and phone number, and swaps them for a form when either row or
 * the button is pressed. The profile is handed down by OwnProfile, and a fresh copy is asked for
 * when the screen opens. The form checks its draft and compares it with the profile: a difference
 * leads to the screen with the code, and an unchanged form just closes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInputComp } from '@/components/form/TextInputComp';
import { useFaults } from '@/components/form/useFaults';
import { ButtonComp } from '@/components/press/ButtonComp';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { getProfileData, saveOwnProfile } from '@/core/data/ownProfile';
import type { UserProfile } from '@/core/records/people';
import { validate_email, validateNumber } from '@/core/text/formRules';
import { open } from '@/navigation/open';
import { useDraft } from '@/shared/forms/useDraft';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { AccSettingCommon } from './components/AccSettingCommon';
import { SettingsPage, SIDE } from './components/SettingsPage';

const TITLE = 'Contact Info';
/**
 * Used both for the row and for the label of the form field, so the two can't drift apart.
 */
const EMAIL = 'Email Addresss';
const PHONE = 'Phone Number';

/** The member's email address and phone number. */
export function ContactInfo() {
  const [editing, setEditing] = useState(false);
  const edit = () => setEditing(true);
  // They may have been changed on another device.
  useEffect(() => void getProfileData(), []);

  // The form is mounted only while `editing` is true, so each opening starts a new ContactForm
  // with the profile as it is then.
  return (
    <OwnProfile title={TITLE}>
      {({ profile }) => (
        <SettingsPage title={TITLE}>
          {editing ? (
            <ContactForm own={profile} onClose={() => setEditing(false)} />
          ) : (
            <>
              <AccSettingCommon
                title={EMAIL}
                description={profile.email}
                arrow={false}
                onPress={edit}
              />
              <AccSettingCommon
                title={PHONE}
                description={profile.phone}
                arrow={false}
                onPress={edit}
              />
              <ButtonComp title="Edit" onPress={edit} btnContainerStyle={styles.button} />
            </>
          )}
        </SettingsPage>
      )}
    </OwnProfile>
  );
}

interface ContactFormProps {
  own: UserProfile;
  onClose: () => void;
}

/** A change is saved on the next screen, where a code proves that the address is the member's own. */
function ContactForm({ own, onClose }: ContactFormProps) {
  // `fill` gets just the field that was typed in, so useDraft has to keep the other one.
  const [{ email, phone }, fill] = useDraft({ email: own.email, phone: own.phone });
  // Trimmed once, for the checks, the comparison and the next screen alike. A space typed after an
  // unchanged phone number therefore doesn't count as a change.
  const updateData = { email: email.trim(), phone: phone.trim() };
  const faults = useFaults({
    email: validate_email(updateData.email) ? undefined : 'Please enter a valid email address',
    phone: validateNumber(updateData.phone) ? undefined : 'Please enter a valid phone number',
  });

  // Runs from the button and from the "done" key of the phone field, so the checks are made here
  // and not in the button.
  function save() {
    if (faults.found()) return;
    // One changed field is enough, but both are passed on. `onClose` isn't called on this path, so
    // the form is still open if the member comes back.
    if (updateData.email !== own.email || updateData.phone !== own.phone) {
      return open('VerifyEmailAddressToUpdate', { updateData });
    }
    // Nothing has changed here, so the form closes without waiting for the request below, and the
    // outcome isn't looked at.
    onClose();
    const fields = { phone: own.phone };
    void saveOwnProfile({ path: ApiList.PROFILE_UPDATE_EMAIL_PHONE, fields });
  }

  return (
    <View style={styles.form}>
      <TextInputComp
        autoFocus
        {...faults.of('email')}
        label={EMAIL}
        value={email}
        onChangeTxt={(text) => fill({ email: text })}
        maxLength={120}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        onSubmitEditing={() => faults.goTo('phone')}
      />
      <TextInputComp
        {...faults.of('phone')}
        label={PHONE}
        value={phone}
        onChangeTxt={(text) => fill({ phone: text })}
        maxLength={120}
        keyboardType="phone-pad"
        autoComplete="tel"
        returnKeyType="done"
        onSubmitEditing={save}
      />
      <ButtonComp title="Save" onPress={save} btnContainerStyle={styles.save} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: SIDE, marginTop: moderateScale(24) },
  form: { gap: moderateScale(8), marginHorizontal: SIDE },
  save: { marginTop: moderateScale(16) },
});
