/*
 * Lets a host change an existing event and sends the result to the server. The event read by
 * useHostedEvent fills the form, and a time still known from creating the event replaces the one
 * in the record. Pressing the button runs update, which puts the time on the server's clock, ends
 * a running time check and then sends the fields.
 */
import { DarkPage } from '@/components/page/DarkPage';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSending } from '@/core/hooks/useSubmit';
import type { HostedEvent } from '@/core/records/events';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EventForm } from './components/EventForm';
import { PlaceLineField } from './components/PlaceLineField';
import { changesOf, type EventFields, formOf } from './eventForm';
import { onServerClock } from './serverClock';
import { chosenTime, endTimeCheck } from './timeCheck';
import { useHostedEvent } from './useHostedEvent';

/** The page where hosts edit their event. */
export function EditEvent({ route }: ScreenProps<'EditEvent'>) {
  const { event, failed, reload } = useHostedEvent(route.params.eventid);
  const { busy, send } = useSending();

  async function update(before: HostedEvent, written: EventFields) {
    // The result of onServerClock is spread last, so its event_date and event_time replace the
    // ones from the form.
    const fields = changesOf(before, { ...written, ...onServerClock(before, written) });
    const answer = await send(async (onProgress, isWanted) => {
      // This has to come before the request. A time correction that is already on its way is
      // waited for, so that it can't arrive after the host's changes and overwrite them.
      await endTimeCheck(before.id);
      return ask({ path: ApiList.UPDATE_EVENT, fields, retry: true, onProgress, isWanted });
    });
    // Without a "done" answer the page stays open, and the host can try again.
    if (answer?.kind !== 'done') return;
    if (answer.reply.message) showToast(answer.reply.message);
    closeScreen(route);
  }

  return (
    <DarkPage hasArrow heading="Edit Event" busy={busy}>
      <Loaded
        dark
        value={event}
        failed={failed}
        failedText="The event could not be loaded."
        onRetry={reload}
      >
        {(known) => (
          <EventForm
            first={{ ...formOf(known), ...chosenTime(known.id) }}
            PlaceField={PlaceLineField}
            banner={{ title: 'Thumbnail', hint: 'Images' }}
            button="Update"
            onSend={(fields) => update(known, fields)}
          />
        )}
      </Loaded>
    </DarkPage>
  );
}
