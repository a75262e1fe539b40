import { ChoiceChips } from '@/components/form/ChoiceChips';
import { DateField } from '@/components/form/DateField';
import { TextInputComp } from '@/components/form/TextInputComp';
import { ApiList } from '@/core/connection/ApiList';
import type { UserProfile } from '@/core/records/people';
import { latestBirthday } from '@/core/text/formRules';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { genders } from './choices';
import { ProfileForm } from './components/ProfileForm';
import { useDraft } from './useDraft';
import { useSaveAndClose } from './useSaveAndClose';

const TITLE = 'Edit Basic Info';

/** Changes who the member is, in a few fields. */
export const EditBasicInfo = () => (
  <OwnProfile title={TITLE}>{({ profile }) => <Form {...profile} />}</OwnProfile>
);

function Form({ full_name, gender, faith, bio, address, dob }: UserProfile) {
  const [form, fill] = useDraft({ gender, faith, bio, address, dob });
  const saveAndClose = useSaveAndClose();

  function save() {
    const wanted = {
      address: form.address.trim(),
      faith: form.faith.trim(),
      bio: form.bio.trim(),
      dob: form.dob,
      gender: form.gender,
    };
    const code = form.gender in genders ? form.gender : '';
    const fields = { full_name: full_name.trim(), ...wanted, gender: code };
    saveAndClose(ApiList.UPDATE_BASIC_PROFILE, fields, wanted);
  }

  return (
    <ProfileForm title={TITLE} onSave={save}>
      <ChoiceChips
        title="Gender"
        choices={genders}
        value={form.gender}
        onChange={(code) => fill({ gender: Number(code) })}
      />
      <TextInputComp
        multiLine
        label="Your Faith"
        maxLength={120}
        value={form.faith}
        onChangeTxt={(text) => fill({ faith: text })}
      />
      <TextInputComp
        multiLine
        label="Your Bio"
        maxLength={120}
        value={form.bio}
        onChangeTxt={(text) => fill({ bio: text })}
      />
      <TextInputComp
        label="Your Current location"
        maxLength={60}
        value={form.address}
        onChangeTxt={(text) => fill({ address: text })}
      />
      <DateField
        title="Your Birthday"
        value={form.dob}
        latest={latestBirthday()}
        onChange={(day) => fill({ dob: day })}
      />
    </ProfileForm>
  );
}
