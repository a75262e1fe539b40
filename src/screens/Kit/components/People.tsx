/*
 * Lists up to four friends from the stored list, each with an options button that opens one shared
 * menu for that person.
 */
import { friends } from '@/core/data/friends';
import { useStaying } from '@/core/hooks/useStaying';
import { useStoredList } from '@/core/hooks/useStoredList';
import { usePersonMenu } from '@/shared/people/PersonMenu';
import { PersonRow } from '@/shared/people/PersonRow';

import { Section } from './Section';

/** Some friends of the signed-in member. */
export function People() {
  const { items } = useStoredList(friends);
  // Stays undefined while there are no items to show, hence the optional calls here and in the
  // markup.
  const people = useStaying(items)?.slice(0, 4);
  // The menu is drawn through `layer`, so it must remain in the output for `openMenu` to have a
  // visible effect.
  const { openMenu, layer } = usePersonMenu({ canUnfriend: true });

  return (
    <Section title="People">
      {people?.map((person) => (
        <PersonRow
          key={person.user_id}
          person={person}
          detail={`${person.friends} Mutual Friends`}
          onOptions={() => openMenu(person)}
        />
      ))}
      {layer}
    </Section>
  );
}
