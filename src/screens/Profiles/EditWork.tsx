import { Text } from 'react-native';

import { TextInputComp } from '@/components/form/TextInputComp';
import { useFaults } from '@/components/form/useFaults';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import type { UserProfile } from '@/core/records/people';
import { ConstantData } from '@/core/text/ConstantData';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { ProfileForm } from './components/ProfileForm';
import { useDraft } from './useDraft';
import { useSaveAndClose } from './useSaveAndClose';

const TITLE = 'Edit Work';

/** Changes what the member does, in a few words. */
export const EditWork = () => (
  <OwnProfile title={TITLE}>{({ profile }) => <Form {...profile} />}</OwnProfile>
);

function Form(profile: UserProfile) {
  const [form, fill] = useDraft({ work: profile.work });
  const saveAndClose = useSaveAndClose();
  const work = form.work.trim();
  const faults = useFaults({
    work: work ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_WORK,
  });
  const save = () =>
    faults.found() || saveAndClose(ApiList.UPDATE_WORK_PROFILE, { work }, { work });

  return (
    <ProfileForm title={TITLE} onSave={save}>
      <Text role="heading" style={CommonStyle.fontMedium16Grey}>
        Work
      </Text>
      <TextInputComp
        {...faults.of('work')}
        multiLine
        label="What kind of work you do?"
        placeholder="Enter your work"
        maxLength={30}
        value={form.work}
        onChangeTxt={(text) => fill({ work: text })}
      />
    </ProfileForm>
  );
}
