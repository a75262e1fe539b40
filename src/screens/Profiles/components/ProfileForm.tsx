import { StyleSheet } from 'react-native';

import { useFaults } from '@/components/form/useFaults';
import { FormPage } from '@/components/keyboard/FormPage';
import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';
import type { UserProfile } from '@/core/records/people';
import { goBack } from '@/navigation/open';
import { faultsIn, type Field, type Form } from '@/shared/forms/fields';
import { FormFields } from '@/shared/forms/FormFields';
import { useDraft } from '@/shared/forms/useDraft';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { saveAtOnce } from '../saveAtOnce';

interface ProfileFormProps {
  title: string;
  fields: Field[];
  /** Returns the values of the profile that are sent to `path`, in the order that the server expects. */
  formOf: (profile: UserProfile) => Form;
  path: string;
}

/**
 * A page with fields of the member's own profile. It closes at once when the member saves. If that fails, a
 * toast says so, and the form contains the changes when it opens again.
 */
export const ProfileForm = ({ title, formOf, ...form }: ProfileFormProps) => (
  <OwnProfile title={title}>
    {({ profile }) => <Filled {...form} title={title} present={formOf(profile)} />}
  </OwnProfile>
);

interface FilledProps extends Omit<ProfileFormProps, 'formOf'> {
  present: Form;
}

function Filled({ title, fields, present, path }: FilledProps) {
  const [form, fill, keepUntil] = useDraft(present, title);
  const faults = useFaults(faultsIn(fields, form));
  const { run } = useTask();

  function save() {
    if (faults.found()) return;
    const texts = Object.entries(form).map(([name, text]) => [name, text.trim()]);
    void run(() => {
      const saving = saveAtOnce(path, fields, Object.fromEntries(texts));
      goBack();
      return keepUntil(saving);
    });
  }

  return (
    <Page title={title}>
      <FormPage contentContainerStyle={styles.page}>
        <FormFields fields={fields} form={form} onFill={fill} faults={faults} />
        <ButtonComp title="Save" onPress={save} btnContainerStyle={styles.save} />
      </FormPage>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: moderateScale(20),
    padding: moderateScale(20),
    paddingBottom: moderateScale(15) + edges.bottom,
  },
  save: { minHeight: 50, marginTop: 'auto' },
});
