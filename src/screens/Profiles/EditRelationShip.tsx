import { Text } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { ChoiceField } from '@/components/form/ChoiceField';
import { useFaults } from '@/components/form/useFaults';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import type { UserProfile } from '@/core/records/people';
import { ConstantData } from '@/core/text/ConstantData';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { interests, relationships } from './choices';
import { ProfileForm } from './components/ProfileForm';
import { useDraft } from './useDraft';
import { useSaveAndClose } from './useSaveAndClose';

const TITLE = 'Edit Relationship';

/** Changes how the member lives, and whom the member would like to meet. */
export const EditRelationShip = () => (
  <OwnProfile title={TITLE}>{({ profile }) => <Form {...profile} />}</OwnProfile>
);

function Form({ relationship, looking_for }: UserProfile) {
  const [form, fill] = useDraft({ looking_for, relationship });
  const saveAndClose = useSaveAndClose();
  const faults = useFaults({
    relationship:
      form.relationship in relationships
        ? undefined
        : ConstantData.MESSAGE_ERROR_PLEASE_SELECT_RELATIONSHIP_STATUS,
    looking_for:
      form.looking_for in interests
        ? undefined
        : ConstantData.MESSAGE_ERROR_PLEASE_SELECT_LOOKING_FOR,
  });
  const save = () =>
    faults.found() || saveAndClose(ApiList.UPDATE_RELATION_PROFILE, { ...form }, form);

  return (
    <ProfileForm title={TITLE} onSave={save}>
      <Text role="heading" style={CommonStyle.fontMedium16Grey}>
        Relationship
      </Text>
      <ChoiceField {...faults.of('relationship')}>
        <ChoiceChips
          title="I Am"
          choices={relationships}
          value={form.relationship}
          onChange={(code) => fill({ relationship: Number(code) })}
        />
      </ChoiceField>
      <ChoiceField {...faults.of('looking_for')}>
        <ChoiceChips
          title="Looking For"
          choices={{ ...interests, 3: 'Relationship' }}
          value={form.looking_for}
          onChange={(code) => fill({ looking_for: Number(code) })}
        />
      </ChoiceField>
    </ProfileForm>
  );
}
