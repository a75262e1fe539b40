/*
 * Lists the member's own events from the store and deletes one after a confirmation. The delete
 * button on a card puts its event into leaving, which opens the dialog, and confirming runs
 * remove. The stored events change only once the server has confirmed the deletion.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Dialog } from '@/components/overlay/Dialog';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { useStored } from '@/core/hooks/useStored';
import { useTask } from '@/core/hooks/useTask';
import type { HostedEvent } from '@/core/records/events';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { OwnEventCard } from './components/OwnEventCard';
import { getCreateEventYourEventData, hostedEvents } from './data';

/** All events that the member hosts or has hosted. */
export function YourEventAllList({ route }: ScreenProps<'YourEventAllList'>) {
  const { value: events, reload, ...reading } = useStored(getCreateEventYourEventData);
  // The event in the dialog, or undefined while no dialog is open.
  const [leaving, setLeaving] = useState<HostedEvent>();
  const { run } = useTask();

  const remove = ({ id }: HostedEvent) =>
    run(async () => {
      const answer = await ask({ path: ApiList.DELETE_YOUR_EVENT, fields: { id } });
      // A refusal closes the whole page. The next line then ends the task for this and any other
      // answer that isn't "done", so after a request without an answer the dialog stays open for
      // another try.
      if (answer.kind === 'refused') closeScreen(route);
      if (answer.kind !== 'done') return;
      // Changes the shared store instead of local state, because the list above is read from
      // there.
      hostedEvents.change(id, () => null);
      // The dialog may have moved on while the request was running. If event 4 was being deleted
      // and the dialog now asks about event 7, the ids differ and the dialog for 7 stays open.
      setLeaving((now) => (now?.id === id ? undefined : now));
    });

  return (
    <Page title="Your Events">
      <PagedList
        {...reading}
        items={events}
        refresh={reload}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <OwnEventCard event={item} onDelete={() => setLeaving(item)} />}
        contentContainerStyle={styles.list}
        emptyPicture={ImageAssets.MatriNoData}
        emptyText="No Event Available"
      />
      {leaving && (
        <Dialog
          title="Delete Event"
          text="Are you sure you want to delete your Event?"
          confirmText="Delete"
          onConfirm={() => void remove(leaving)}
          onCancel={() => setLeaving(undefined)}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ list: { gap: moderateScale(12), padding: moderateScale(15) } });
