/*
 * Shows friends with a button that depends on how far the invitation of each has come. The typed
 * search text goes into useGuestsToInvite, which supplies the list and the press function.
 * standingOf turns a friend into one of three standings, and that standing selects the look of the
 * button.
 */
import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { SmallButton } from '@/components/press/SmallButton';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useSearch } from '@/core/hooks/useSearch';
import { isOpen, open, replace } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { PersonRow } from '@/shared/people/PersonRow';

import { listOfPeople, mutualFriends } from './people';
import { type Standing, standingOf, useGuestsToInvite } from './useGuestsToInvite';

/** Lets a host invite friends to an event. */
export function SentInvitepeopleList({ route }: ScreenProps<'SentInvitepeopleList'>) {
  const { text, search, type } = useSearch();
  const { press, ...guests } = useGuestsToInvite(route.params.id, search);
  // The device's back key and the arrow in the header share goToEvents, so both ways out lead to
  // the same page.
  useBackKey(goToEvents);

  return (
    <Page
      header={
        <SearchHeader
          placeholder="Search For Friends"
          autoFocus={false}
          text={text}
          onType={type}
          onBack={goToEvents}
        />
      }
    >
      <PagedList
        {...listOfPeople}
        {...guests}
        renderItem={({ item }) => {
          const standing = standingOf(item);
          // label is a function and has to be called with the friend's name, so it is separated
          // from the props that SmallButton takes directly. A friend named Anna with the standing
          // "Sent" gets the title "Sent" and the label "Sent to Anna, withdraw".
          const { label, ...look } = buttons[standing];
          return (
            <PersonRow person={item} detail={mutualFriends(item)}>
              <SmallButton
                {...look}
                title={standing}
                label={label(item.full_name)}
                onPress={() => press(item)}
              />
            </PersonRow>
          );
        }}
        emptyPicture={Pictures.no_friends_data}
        emptyText="No Friends"
      />
    </Page>
  );
}

/**
 * The keys are also the visible button titles. Because of the Record type, a new Standing doesn't
 * compile until it has an entry here.
 */
const buttons: Record<
  Standing,
  { label: (name: string) => string; picture?: PictureSource; grey?: boolean }
> = {
  Invite: { label: (name) => `Invite ${name}`, picture: Pictures.add },
  'Re-invite': { label: (name) => `Re-invite ${name}` },
  Sent: { label: (name) => `Sent to ${name}, withdraw`, picture: Pictures.right, grey: true },
};

/** Goes back to the events. This skips the form in which the event was created. */
function goToEvents() {
  // Without an open CreateEventMain there is no page to go back to, so it takes the place of this
  // one.
  if (isOpen('CreateEventMain')) open('CreateEventMain');
  else replace('CreateEventMain');
}
