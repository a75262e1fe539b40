/*
 * Shows the account settings as titled groups of rows, with a logout button in the footer. The
 * groups are a constant built once when the module loads, and rendering only walks through it, so
 * a new setting needs a new entry and no new markup. A press on a row opens another screen, and
 * nothing is changed here. The one piece of state is whether the logout question is on screen: the
 * footer sets it, and cancelling the question clears it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { getPrivacyAloud } from '@/core/data/privacy';
import { open } from '@/navigation/open';
import type { WebPageName } from '@/navigation/params';
import { LogoutQuestion } from '@/shared/account/LogoutQuestion';

import { CompoAccSetting, type CompoAccSettingProps } from './components/CompoAccSetting';
import { SettingsPage, SIDE } from './components/SettingsPage';

/**
 * The title is also the React key of the group, so no two groups may have the same one.
 */
interface Group {
  title: string;
  text: string;
  /**
   * Each row is spread into CompoAccSetting as its props. Its `type` is the React key too, so it
   * has to be unique within the group.
   */
  rows: CompoAccSettingProps[];
}

/**
 * Returns a handler instead of opening the page itself. The groups below call this while the
 * module loads, so a direct call to `open` would navigate at that moment and leave the row without
 * a handler.
 */
const openPage = (page: WebPageName) => () => open('CmsPage', { page });

const groups: Group[] = [
  {
    title: 'Account',
    text: 'Update your info to keep your account secure.',
    rows: [
      {
        title: 'Personal & Account information',
        type: 'personalacc',
        onPress: () => open('PersonalInfo'),
      },
      { title: 'Password & Security', type: 'password', onPress: () => open('Passwordsecurity') },
      { title: 'Notifications', type: 'notifications', onPress: () => open('ProfileNotification') },
    ],
  },
  {
    title: 'Visibility',
    text: 'Control who can see your profile.',
    rows: [
      { title: 'Profile Locking', type: 'profilelock', onPress: () => open('ProfileLocking') },
      { title: 'Blocking', type: 'blocking', onPress: () => open('Blocking') },
      { title: 'Active Status', type: 'activestatus', onPress: () => open('ActiveStatus') },
    ],
  },
  {
    title: 'Policies',
    text: 'Community standards & legal policies.',
    rows: [
      { title: 'Terms & Conditions', type: 'terms', onPress: openPage('Terms') },
      { title: 'Privacy Policy', type: 'privacy', onPress: openPage('Privacy') },
      { title: 'Cookies Policy', type: 'cookies', onPress: openPage('Cookies') },
      { title: 'About', type: 'about', onPress: openPage('About') },
    ],
  },
];

/** The settings of the account, each with a screen of its own. */
export function AccountSetting() {
  const [leaving, setLeaving] = useState(false);
  // The result isn't used on this screen. `void` makes the effect return undefined, because React
  // would take any other returned value for a cleanup function.
  useEffect(() => void getPrivacyAloud(), []);

  // Only groups after the first get `further`, which draws the thick line above them, so three
  // groups are parted by two lines. The logout question is mounted only while `leaving` is true.
  return (
    <SettingsPage title="Account Settings" footer={<Logout onPress={() => setLeaving(true)} />}>
      {groups.map(({ title, text, rows }, index) => (
        <View key={title} style={[styles.group, index > 0 && styles.further]}>
          <View style={styles.head}>
            <Text role="heading" style={CommonStyle.fontMedium16Grey}>
              {title}
            </Text>
            <Text style={CommonStyle.fontRegular13Grey7070}>{text}</Text>
          </View>
          {rows.map((row) => (
            <CompoAccSetting key={row.type} {...row} />
          ))}
        </View>
      ))}
      {leaving && <LogoutQuestion onCancel={() => setLeaving(false)} />}
    </SettingsPage>
  );
}

const Logout = ({ onPress }: { onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.logout}>
    <View style={styles.disc}>
      <Icon source={Pictures.explorelogout} size={16} color={Colors.Common_White} />
    </View>
    <Text style={CommonStyle.fontMedium14Grey}>Logout</Text>
  </PressArea>
);

/**
 * Width, height and radius come from this one number, so the disc stays round at any scale: a size
 * of 28 gives a radius of 14.
 */
const DISC = moderateScale(28);

const styles = StyleSheet.create({
  group: { paddingBottom: moderateScale(10) },
  further: {
    paddingTop: moderateScale(18),
    borderTopWidth: moderateScale(5),
    borderTopColor: Colors.PartitionLineGreyColor,
  },
  head: { gap: moderateScale(3), marginHorizontal: SIDE, marginBottom: moderateScale(8) },
  logout: {
    minHeight: 44,
    alignSelf: 'center',
    ...inRow(10),
    paddingHorizontal: moderateScale(14),
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: Colors.Common_Red,
  },
});
