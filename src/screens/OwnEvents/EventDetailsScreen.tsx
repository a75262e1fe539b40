/*
 * Shows one hosted event, starting from the record that the calling list may pass along as
 * ITEMDATA. The same event value feeds the header icons, the details and the answer bar, and
 * changeData updates it after an acceptance without another read. A failed read is shown inline as
 * long as the list's record is still on display.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Failure } from '@/components/status/Failure';
import { Loaded } from '@/components/status/Loaded';
import { useOwnId } from '@/core/hooks/useOwnId';
import { isSame } from '@/core/records/shape';
import { closeScreen, open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { AnswerBar } from './components/AnswerBar';
import { HostedEventDetails } from './components/HostedEventDetails';
import { useHostedEvent } from './useHostedEvent';

const FAILED = 'Something went wrong';

/** A hosted event: the host can change it and invite friends, a guest can answer the invitation. */
export function EventDetailsScreen({ route }: ScreenProps<'EventDetailsScreen'>) {
  const { eventid, ITEMDATA, yourevent, navigateToInvites } = route.params;
  // ITEMDATA is later compared by identity with the shown record. If they are the same object and
  // the read has failed, the page still shows the list's data, so the inline failure offers a
  // retry. An acceptance makes a copy with you_accepted set to 1 and, for example, totalaccepted
  // raised from 3 to 4. AnswerBar needs that 1 to swap its two buttons for the one that takes the
  // acceptance back.
  const { event, failed, reload, changeData } = useHostedEvent(eventid, ITEMDATA);
  // Needed for members who reach their own event without the yourevent flag: the details then
  // recognise the host by user_id.
  const ownId = useOwnId();
  useEffect(() => {
    // Opens the guest list on top of the event if the caller asked for it. The effect depends on
    // the route values alone, so a render after an acceptance doesn't open the list a second time.
    if (yourevent && navigateToInvites) open('InvitedpeopleList', { id: eventid });
  }, [yourevent, navigateToInvites, eventid]);

  return (
    <Page
      header={
        <Header title="Event">
          {yourevent && event && (
            <>
              <HeaderIcon
                picture={Pictures.invite_people_for_event}
                label="Invite friends"
                onPress={() => open('SentInvitepeopleList', { id: eventid })}
              />
              <HeaderIcon
                picture={ImageAssets.editEvent}
                label="Edit this event"
                onPress={() => open('EditEvent', { eventid })}
              />
            </>
          )}
        </Header>
      }
    >
      <Loaded
        value={event}
        failed={failed}
        failedText={FAILED}
        failedPicture={ImageAssets.MatriNoData}
        onRetry={reload}
      >
        {(shown) => (
          <>
            <ScrollView>
              <HostedEventDetails
                event={shown}
                isHost={yourevent || isSame(shown.user_id, ownId)}
              />
              {/* The record from the list doesn't contain the member's answer to the invitation. */}
              {failed && shown === ITEMDATA && <Failure inline text={FAILED} onRetry={reload} />}
            </ScrollView>
            <AnswerBar
              event={shown}
              canAnswer={route.params.bottomvisible}
              canTakeBack={route.params.bottomrejectvisible}
              onAccepted={() =>
                changeData((now) => ({
                  ...now,
                  you_accepted: 1,
                  totalaccepted: now.totalaccepted + 1,
                }))
              }
              leave={() => closeScreen(route)}
            />
          </>
        )}
      </Loaded>
    </Page>
  );
}
