import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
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

/** The page of an event, where members and guests can book seats. */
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
              picture={ImageAssets.share}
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

/** Guests can't open links into the app. They share the picture of the event and its own link. */
const sharePoster = ({ thumb, event_link }: TicketedEvent) =>
  shareWithPicture({
    address: thumb && pictureAddress(thumb),
    title: 'This is Event.',
    message: event_link,
    subject: 'Share Event',
  });

/** When guests go back, they always get to the list of events, even if they came from a banner. */
function useWayBack(booker: Booker) {
  const goHome = booker.token === 'guest' ? () => openHome(booker) : undefined;
  useBackKey(goHome);
  return goHome;
}
