/*
 * Reads the guests of one event page by page and shows each with the answer given. A guest who
 * rejected the invitation can be tapped, which puts that guest into the absent state and so opens
 * the dialog with the reason.
 */
import { useState } from 'react';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { usePagedList } from '@/core/hooks/usePagedList';
import { type EventGuest, eventGuest } from '@/core/records/people';
import type { ScreenProps } from '@/navigation/routes';
import { PersonRow } from '@/shared/people/PersonRow';

import { GuestAnswer } from './components/GuestAnswer';
import { RejectReason } from './components/RejectReason';
import { listOfPeople, mutualFriends } from './people';

/** The people who are invited to an event, with their answers. Only the host sees this page. */
export function InvitedpeopleList({ route }: ScreenProps<'InvitedpeopleList'>) {
  const guests = usePagedList<EventGuest>({
    path: ApiList.EVENT_INVITED_FRIEND_LIST,
    urlencoded: true,
    fields: { event_id: route.params.id },
    reads: eventGuest,
    // A guest is identified by the person's user_id, as the list belongs to a single event.
    idOf: ({ user_id }) => user_id,
    onFocus: true,
  });
  const [absent, setAbsent] = useState<EventGuest>();
  // A missing or empty reason only gives a toast. absent then stays unset, so no empty dialog
  // opens.
  const showReason = (guest: EventGuest) =>
    guest.reason ? setAbsent(guest) : showToast('No Reason');

  return (
    <Page title="Invited People">
      <PagedList
        {...listOfPeople}
        {...guests}
        renderItem={({ item }) => {
          // Status 2 stands for a rejection. Only such a row gets the hint to tap and a press
          // handler; the others show the mutual friends and get no handler.
          const isAbsent = item.invite_status === 2;
          return (
            <PersonRow
              person={item}
              detail={isAbsent ? 'Tap to view reject reason' : mutualFriends(item)}
              onPress={isAbsent ? () => showReason(item) : undefined}
            >
              <GuestAnswer answer={item.invite_status} />
            </PersonRow>
          );
        }}
        emptyPicture={ImageAssets.MatriNoData}
        emptyText="No invitation"
      />
      {absent && <RejectReason guest={absent} onClose={() => setAbsent(undefined)} />}
    </Page>
  );
}
