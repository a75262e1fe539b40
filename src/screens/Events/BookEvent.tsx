import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { pictureAddress } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { shareWithPicture } from '@/core/data/shareWithPicture';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useShareLink } from '@/core/hooks/useShareLink';
import type { TicketedEvent } from '@/core/records/events';
import type { ScreenProps } from '@/navigation/routes';

import { type Booker, openHome, useBooker } from './booker';
import { BookingBar } from './components/BookingBar';
import { EventDetails } from './components/EventDetails';
import { useEvent } from './useEvent';

/** One event, with seats to book. */
export function BookEvent({ route }: ScreenProps<'BookEvent' | 'BookEventBeforeLogin'>) {
  const booker = useBooker();
  const { event, ...reading } = useEvent(route.params.ITEMDATA, booker);
  const { busy, shareLink } = useShareLink();
  const goBack = useWayBack(booker);
  const share = (shown: TicketedEvent) =>
    booker.token === 'member' ? shareLink({ type: 'liveEvent', id: shown.id }) : sharePoster(shown);

  return (
    <Page
      busy={busy}
      header={
        <Header title="Event Detail's" onBack={goBack}>
          {event && (
            <HeaderIcon
              picture={Pictures.share}
              label="Share this event"
              onPress={() => void share(event)}
            />
          )}
        </Header>
      }
    >
      <Loaded
        value={event}
        failed={reading.failed}
        failedText="This event could not be loaded."
        onRetry={reading.reload}
      >
        {(shown) => (
          <>
            <EventDetails event={shown} />
            <BookingBar event={shown} reading={reading} booker={booker} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

/** Links into the app are for members; guests share the picture with the event's own text. */
const sharePoster = ({ thumb, event_link }: TicketedEvent) =>
  shareWithPicture({
    address: thumb && pictureAddress(thumb),
    title: 'This is Event.',
    message: event_link,
    subject: 'Share Event',
  });

/** Leads guests to all events, even if a banner has brought them straight here. */
function useWayBack(booker: Booker) {
  const goHome = booker.token === 'guest' ? () => openHome(booker) : undefined;
  useBackKey(goHome);
  return goHome;
}
