/*
 * Loads one ticket from the route parameters and shows it with its QR code and two buttons.
 * Sharing and saving both work on a snapshot of the same marked area, so the picture looks the
 * same either way. The area exists only once the ticket has loaded, and so do the buttons that
 * need it. Going back leads to the booker's home instead of the previous screen.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { QrCode } from '@/components/media/QrCode';
import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useSnapshot } from '@/core/hooks/useSnapshot';
import type { Booking } from '@/core/records/events';
import type { ScreenProps } from '@/navigation/routes';
import { announce } from '@/platform/system/push';

import { openHome, useBooker } from './booker';
import { TicketCard } from './components/TicketCard';
import { useTicket } from './useTicket';

/** A ticket to show at the door, to share and to save. */
export function CompleteBooking({ route }: ScreenProps<'CompleteBooking'>) {
  const booker = useBooker();
  const { ticket, failed, reload } = useTicket(route.params, booker.token);
  const { area, share, save } = useSnapshot();

  // The header and the back key share this function, so both lead to the same place, also when the
  // ticket was opened from the booking history.
  const leave = () => openHome(booker);
  useBackKey(leave);

  const shareTicket = ({ name }: Booking) =>
    share({
      title: 'This is Event Ticket.',
      message: `${name} Event Ticket`,
      subject: 'Event Ticket',
    });

  async function saveTicket() {
    // The name contains whole seconds: 1700000000999 milliseconds become 1700000000. Two saves
    // within the same second therefore get the same name.
    const file = await save(`Vellora_${Math.floor(Date.now() / 1000)}.jpg`);
    // Without a saved file there is nothing to announce.
    if (!file) return;
    const text = 'Ticket has been downloaded on your storage.';
    // The picture is already saved at this point, so a notification that can't be shown is
    // ignored. The file goes along as the notification's data.
    announce('Download has finished', text, { data: file }).catch(() => undefined);
  }

  // Only the view with the ref gets into the picture; the hint and the buttons below it stay out.
  // That view must not be collapsable, because Android may otherwise drop it from the native tree
  // and leave nothing to capture. The QR code holds the ticket number as text, and the same number
  // is printed below it.
  return (
    <Page header={<Header title="Booking Detail's" onBack={leave} />}>
      <ScrollView contentContainerStyle={styles.page}>
        <Loaded
          value={ticket}
          failed={failed}
          onRetry={reload}
          failedText="Your ticket could not be loaded."
        >
          {(booking) => (
            <>
              <View ref={area} collapsable={false} style={styles.ticket}>
                <TicketCard ticket={booking} />
                <Text role="heading" style={[CommonStyle.pageHeadingBlack, styles.congrats]}>
                  Congrats !!
                </Text>
                <Text style={[CommonStyle.fontRegular15, styles.centred]}>
                  Your Ticket Has Been Booked
                </Text>
                <View style={styles.code}>
                  <QrCode
                    text={String(booking.ticket_id)}
                    label={`QR code of ticket ${booking.ticket_id}`}
                    size={180}
                  />
                </View>
                <Text style={[CommonStyle.fontMedium16, styles.centred]}>{booking.ticket_id}</Text>
              </View>
              <Text style={[CommonStyle.fontRegular12, styles.hint]}>Scan this QR</Text>
              <View style={styles.buttons}>
                <TicketButton
                  label="Share ticket"
                  icon={ImageAssets.share}
                  onPress={() => shareTicket(booking)}
                />
                <TicketButton
                  label="Save ticket"
                  icon={ImageAssets.download}
                  onPress={saveTicket}
                />
              </View>
              <Text style={[CommonStyle.fontRegular12, styles.hint]}>
                Your Ticket has been booked. You can now share and download the ticket from above
                buttons.
              </Text>
            </>
          )}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

interface TicketButtonProps {
  label: string;
  icon: PictureSource;
  /**
   * The result is ignored, so a function that returns a promise, such as the one that saves the
   * ticket, can be passed directly.
   */
  onPress: () => unknown;
}

/**
 * The button shows only an icon, so the label is what tells screen readers its purpose.
 */
const TicketButton = ({ icon, ...button }: TicketButtonProps) => (
  <PressArea {...button} style={styles.button}>
    <Icon source={icon} size={20} color={Colors.Common_White} />
  </PressArea>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(30) },
  // This part of the screen is shared and saved as a picture.
  ticket: { padding: moderateScale(14), backgroundColor: Colors.Common_White },
  congrats: { marginTop: moderateScale(20), textAlign: 'center' },
  centred: { textAlign: 'center' },
  code: { alignItems: 'center', marginTop: moderateScale(20), marginBottom: moderateScale(10) },
  hint: {
    marginHorizontal: moderateScale(30),
    color: Colors.GREY4A4A,
    textAlign: 'center',
  },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: moderateScale(16),
    marginVertical: moderateScale(16),
  },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.Common_Red,
  },
});
