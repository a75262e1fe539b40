/*
 * Shows a dark page with a pressable card for each entry of `ways`; a press opens the route named
 * in that entry. The cards come entirely from this table, so another card needs only an entry
 * there whose route `open` accepts.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DarkPage } from '@/components/page/DarkPage';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

/**
 * `as const` keeps each `route` as its literal name. Without it the type would widen to `string`,
 * and the compiler could no longer tell which screen `open(route)` means. The route is also the
 * React key of its card, so two entries must not share one.
 */
const ways = [
  {
    title: 'Prayer Request',
    text: 'You can send prayer requests to the community.',
    picture: Pictures.prayer_request,
    route: 'PrayerRequest',
  },
  {
    title: 'Help Request',
    text: 'You can ask for any kind of help from the christian community.',
    picture: Pictures.help_request,
    route: 'HelpRequest',
  },
  {
    title: 'My Testimony',
    text: 'You can share your own religious experience with other people of the community.',
    picture: Pictures.my_testimony,
    route: 'MyTestimony',
  },
  {
    title: 'About Christianity',
    text: 'Proceed with this option to know everything about christianity.',
    picture: Pictures.about_christianity,
    route: 'AboutChristanity',
  },
] as const;

/** The home of visitors who aren't Christians. */
export const HomeScreenNonChr = () => (
  <DarkPage
    heading="Requests & Information!"
    text="Have a look at all the given details below relating to the requests and necessary information."
  >
    {ways.map(({ title, text, picture, route }) => (
      <PressArea key={route} onPress={() => open(route)} style={styles.way}>
        <View style={styles.texts}>
          <Text style={CommonStyle.fontMedium18White}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
          <Icon source={Pictures.next} size={22} color={Colors.Common_White} />
        </View>
        <Picture source={picture} fit="contain" style={styles.picture} />
      </PressArea>
    ))}
  </DarkPage>
);

/**
 * `texts` takes the width that the picture with its fixed size leaves, so long sentences wrap
 * instead of pushing the picture out. In `text` the colour has to follow the spread, or the shared
 * style could override it.
 */
const styles = StyleSheet.create({
  way: {
    ...inRow(12),
    padding: moderateScale(16),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Panel_Ground,
  },
  texts: { flex: 1, gap: moderateScale(8) },
  text: { ...CommonStyle.fontRegular13White, color: Colors.WHITE_OPACITY_8 },
  picture: { width: moderateScale(96), height: moderateScale(96) },
});
