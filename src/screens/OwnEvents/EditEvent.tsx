import { DarkPage } from '@/components/page/DarkPage';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { EventForm } from './components/EventForm';
import { PlaceLineField } from './components/PlaceLineField';
import { formOf } from './eventForm';
import { onServerClock } from './serverClock';
import { useHostedEvent } from './useHostedEvent';

/** The page where hosts edit their event. */
export function EditEvent({ route }: ScreenProps<'EditEvent'>) {
  const { eventid: id } = route.params;
  const { event, failed, reload } = useHostedEvent(id);
  const { busy, submit } = useSubmit();

  /** Sends the changed event. The server expects the fields in another order than for a new event. */
  async function update(old_image: string, written: FormFields) {
    const { event_name, description, location, event_date, event_time, ...more } = written;
    const texts = { event_name, description, location, event_date, event_time };
    const fields = { ...texts, id, old_image, ...more };
    const answer = await submit({ path: ApiList.UPDATE_EVENT, fields, retry: true });
    if (answer.kind !== 'done') return;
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
            first={formOf(known)}
            PlaceField={PlaceLineField}
            banner={{ title: 'Thumbnail', hint: 'Images' }}
            button="Update"
            onSend={(fields) => update(known.image, { ...fields, ...onServerClock(known, fields) })}
          />
        )}
      </Loaded>
    </DarkPage>
  );
}
