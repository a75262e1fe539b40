/*
 * Shows how a donation went, from the record that the route brings; nothing is loaded here. The
 * status code picks the title and text from a table, and separately decides whether the page has
 * its paid look: the success picture, the thanks and the receipt button.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Page } from '@/components/page/Page';
import { Glyph } from '@/components/picture/Glyph';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale, width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { codeTable } from '@/core/records/codeTable';
import type { ScreenProps } from '@/navigation/routes';

/**
 * The code is text and is compared strictly, so a number 1 would not count as paid.
 */
const PAID = '1';

/**
 * The type includes `undefined` because a status may have no entry here, which makes callers
 * provide a fallback. `NgoMyDonations` has its own table for the same codes, so a new code belongs
 * in both.
 */
const texts: Record<string, [title: string, text: string] | undefined> = codeTable({
  0: ['Payment Failed', 'Your donation has not been received.'],
  [PAID]: [
    'Payment Successful',
    'Your donation has been received!\n Thank you for making a difference!',
  ],
  2: ['Payment Pending', 'Your donation is on its way.'],
});

/** The status of a donation. */
export function NgoDonationStatus({ route }: ScreenProps<'NgoDonationStatus'>) {
  const { payment_status, money, amount } = route.params.donation;
  // '2' gives "Payment Pending" with its text. A code without an entry, such as '7', gives the
  // bare title "Payment" and an empty text.
  const [title, text] = texts[payment_status] ?? ['Payment', ''];
  const isPaid = payment_status === PAID;
  return (
    <Page title="Donations Status">
      <ScrollView contentContainerStyle={styles.page}>
        {isPaid ? (
          <Picture source={ImageAssets.successIcon} fit="contain" style={styles.picture} />
        ) : (
          <Glyph name="infoCircle" size={width / 4} color={Colors.GREY8080} />
        )}
        <Text role="heading" style={CommonStyle.fontMedium20Grey}>
          {title}
        </Text>
        <Text style={CommonStyle.fontMedium18Grey}>₹ {money || amount}</Text>
        {isPaid && <Text style={CommonStyle.fontMedium16Grey}>Thank you !</Text>}
        <Text style={styles.text}>{text}</Text>
        {isPaid && (
          <ButtonComp
            title="Download Receipt"
            onPress={() => showToast('Coming soon')}
            btnContainerStyle={styles.button}
          />
        )}
      </ScrollView>
    </Page>
  );
}

/**
 * `flexGrow` makes short content fill the page, so that it can be centred, and still lets taller
 * content scroll. The picture is square: 200 on a window 360 wide.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(14),
    padding: moderateScale(24),
  },
  picture: { width: width / 1.8, height: width / 1.8 },
  text: { ...CommonStyle.fontRegular14, lineHeight: textScale(21), textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: moderateScale(24) },
});
