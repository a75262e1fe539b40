import { useState } from 'react';

import { SuccessPanel } from '@/components/overlay/SuccessPanel';
import { DarkPage } from '@/components/page/DarkPage';
import { Pictures } from '@/components/picture/ImageAssets';
import { WhiteButton } from '@/components/press/WhiteButton';
import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { useSubmit } from '@/core/hooks/useSubmit';
import { type Id, id } from '@/core/records/shape';
import { closeScreen, replace } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EventForm } from './components/EventForm';
import { PlaceSheetField } from './components/PlaceSheetField';

/** Creates an event, then offers to invite friends to it. */
export function CreateEvent({ route }: ScreenProps<'CreateEvent'>) {
  const { busy, submit } = useSubmit();
  const [created, setCreated] = useState<Id>();

  async function create(fields: FormFields) {
    const answer = await submit({ path: ApiList.ADD_EVENT, fields, retry: true });
    if (answer.kind === 'done') setCreated(id.read(answer.reply.id) ?? 0);
  }

  return (
    <>
      <DarkPage hasArrow heading="Create Event" busy={busy}>
        <EventForm
          PlaceField={PlaceSheetField}
          banner={{ title: 'Event Banner', hint: 'Select image' }}
          button="Create"
          onSend={create}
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
