import { SmallButton } from '@/components/press/SmallButton';
import type { FriendSummary } from '@/core/records/people';
import { PersonRow } from '@/shared/people/PersonRow';

interface AddFriendProps {
  person: FriendSummary;
  onAddFriend: () => void;
  /** False for members who can't be asked. */
  showAddBtn?: boolean;
  /** Opens the profile by default. */
  onPressRow?: () => void;
}

/** Somebody who could become a friend. */
export const AddFriend = ({
  person,
  onAddFriend,
  showAddBtn = true,
  onPressRow,
}: AddFriendProps) => (
  <PersonRow
    person={person}
    detail={
      person.mutual_friends > 0 ? `${person.mutual_friends} mutual friends` : 'People you may know'
    }
    onPress={onPressRow}
  >
    {showAddBtn && (
      <SmallButton title="+ Add" label={`Add ${person.full_name}`} onPress={onAddFriend} />
    )}
  </PersonRow>
);
