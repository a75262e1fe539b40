import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { pictureAddress } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { onShare } from '@/core/data/shareLinks';
import { offerPicture } from '@/core/device/pictures';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useShareLink } from '@/core/hooks/useShareLink';
import type { TicketedEvent } from '@/core/records/events';
import type { ScreenProps } from '@/navigation/routes';
import { maySavePictures } from '@/platform/pictures';

import { type Booker, openHome, useBooker } from './booker';
import { BookingBar } from './components/BookingBar';
import { EventDetails } from './components/EventDetails';
import { useEvent } from './useEvent';

/** One event, and the way to seats at it. */
export function BookEvent({ route }: ScreenProps<'BookEvent' | 'BookEventBeforeLogin'>) {
  const booker = useBooker();
  const { event, ...loading } = useEvent(route.params.ITEMDATA, booker);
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
        failed={loading.failed}
        failedText="This event could not be loaded."
        onRetry={loading.reload}
      >
        {(shown) => (
          <>
            <EventDetails event={shown} />
            <BookingBar event={shown} loading={loading} booker={booker} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

/** Guests share what the event says of itself, with its picture. */
async function sharePoster({ thumb, event_link: message }: TicketedEvent) {
  if (!thumb) return onShare(message);
  if (!(await maySavePictures())) return;
  const texts = { title: 'This is Event.', subject: 'Share Event' };
  await offerPicture({ address: pictureAddress(thumb), message, ...texts });
}

/** Guests go on to all events, also those whom a banner has led here. */
function useWayBack(booker: Booker) {
  const goHome = booker.token === 'guest' ? () => openHome(booker) : undefined;
  useBackKey(goHome);
  return goHome;
}
