/*
 * Joins the event form with the sending of it and the panel that follows. The fields go from the
 * form through `send` to `createEvent`, and the id that comes back is what makes the panel appear.
 * From there the member either closes the screen or goes on to invite friends with that id.
 */
import { useState } from 'react';

import { SuccessPanel } from '@/components/overlay/SuccessPanel';
import { DarkPage } from '@/components/page/DarkPage';
import { Pictures } from '@/components/picture/ImageAssets';
import { WhiteButton } from '@/components/press/WhiteButton';
import { useSending } from '@/core/hooks/useSubmit';
import type { Id } from '@/core/records/shape';
import { closeScreen, replace } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EventForm } from './components/EventForm';
import { PlaceSheetField } from './components/PlaceSheetField';
import { createEvent } from './createEvent';

/** Creates an event, then offers to invite friends to it. */
export function CreateEvent({ route }: ScreenProps<'CreateEvent'>) {
  const { busy, send } = useSending();
  // Undefined until an event was created. If sending yields no id, it stays undefined, so no panel
  // appears and the form remains for another try. The check is against undefined, so that an id
  // such as 0 would still count.
  const [created, setCreated] = useState<Id>();

  return (
    <>
      <DarkPage hasArrow heading="Create Event" busy={busy}>
        <EventForm
          PlaceField={PlaceSheetField}
          banner={{ title: 'Event Banner', hint: 'Select image' }}
          button="Create"
          onSend={async (fields) =>
            setCreated(await send((onProgress) => createEvent(fields, onProgress)))
          }
        />
      </DarkPage>
      {created !== undefined && (
        <SuccessPanel
          title="Successful"
          text="An Event Has Been Created. You Can Now Ask Your Friends To Join."
          picture={Pictures.invitation_success}
          onClose={() => closeScreen(route)}
        >
          <WhiteButton
            title="Invite Friends"
            onPress={() => replace('SentInvitepeopleList', { id: created })}
          />
        </SuccessPanel>
      )}
    </>
  );
}
