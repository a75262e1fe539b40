/*
 * Renders a fixed page of three centred texts; it takes no props, reads no answers and sends
 * nothing. It isn't among the steps of `registration`, so it is built on Page directly, as
 * ProfileStep accepts only the names of those steps.
 */
import { StyleSheet, Text } from 'react-native';

import { Page } from '@/components/page/Page';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** Tells the member that partner preferences have been set. */
export const Step10_AddPartnerPreference = () => (
  <Page title="Matrimony">
    <Text role="heading" style={[CommonStyle.fontMedium18Grey, styles.text]}>
      Recommended Partner Preferences
    </Text>
    <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>
      We have set these preferences to show you the best matches for your profile.
    </Text>
    <Text style={[CommonStyle.fontRegular14Grey, styles.text, styles.hint]}>
      Tap on the feild to edit
    </Text>
  </Page>
);

/**
 * The more specific `marginBottom` wins over `margin`, so stacked texts are 15 scaled units apart,
 * not 30.
 */
const styles = StyleSheet.create({
  text: { margin: moderateScale(15), marginBottom: 0, textAlign: 'center' },
  hint: { fontStyle: 'italic' },
});
