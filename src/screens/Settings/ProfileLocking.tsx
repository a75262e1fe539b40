/*
 * Shows whether the profile is locked and offers the opposite action in the footer. The state
 * isn't copied into the component: isLocked is worked out from the privacy record on each render.
 * It decides the button's title, the code to save and whether the lock badge lies on the picture.
 * The four rows below only explain the effects and have no onPress.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { isOn, savePrivacy } from '@/core/data/privacy';
import { usePrivacy } from '@/core/hooks/usePrivacy';
import { useTask } from '@/core/hooks/useTask';
import { useStore } from '@/core/store/Store';

import { CompoAccSetting } from './components/CompoAccSetting';
import { SettingsPage, SIDE } from './components/SettingsPage';

/** Locks the member's profile for everybody but friends, and unlocks it again. */
export function ProfileLocking() {
  const { privacy, failed, reload } = usePrivacy();
  const { busy, run } = useTask();
  // Gives undefined while myProfileData is missing, and Avatar then gets that as its source.
  const picture = useStore((state) => state.globalReducer.myProfileData?.profile.profile_image);
  // The check on privacy keeps isOn from being called without a record, and the double negation
  // makes the result a plain boolean. It is false before loading as well, so the footer tests
  // privacy again; otherwise it would offer to lock a profile whose state isn't known yet.
  const isLocked = !!privacy && isOn(privacy, 'profile_lock');

  // A locked profile shows "Unlock Profile" and saves 2; an unlocked one shows "Lock Profile" and
  // saves 1. The outcome of run isn't used here, so the page changes only when the privacy record
  // does.
  return (
    <SettingsPage
      title="Profile Locking"
      busy={busy}
      footer={
        privacy && (
          <ButtonComp
            title={isLocked ? 'Unlock Profile' : 'Lock Profile'}
            onPress={() => void run(() => savePrivacy('profile_lock', isLocked ? 2 : 1))}
          />
        )
      }
    >
      <Loaded value={privacy} failed={failed} onRetry={reload}>
        {() => (
          <>
            <View style={styles.head}>
              <View style={styles.texts}>
                <Text role="heading" style={CommonStyle.fontMedium16Grey}>
                  Lock your profile
                </Text>
                <Text style={CommonStyle.fontRegular13Grey7070}>
                  Make your photos and posts private.
                </Text>
              </View>
              <View>
                <Avatar source={picture} size={50} />
                {isLocked && (
                  <View accessible role="img" aria-label="Locked" style={styles.badge}>
                    <Icon source={Pictures.lock} size={17} color={Colors.Common_White} />
                  </View>
                )}
              </View>
            </View>
            <CompoAccSetting
              type="news"
              title="Only friends will see the media and posts on your wall."
            />
            <CompoAccSetting
              type="personalacc"
              title="Only friends will be able to see your profile."
            />
            <CompoAccSetting
              type="settings_events"
              title="Only friends will be able to invite you to events."
            />
            <CompoAccSetting
              type="search"
              title="People will still be able to search you and send friend requests."
            />
          </>
        )}
      </Loaded>
    </SettingsPage>
  );
}

/**
 * The diameter of the badge, from which its offsets and radius are derived. If moderateScale
 * returned 28 unchanged, the badge would sit at left -14 and about 4.7 below the picture, and the
 * radius of 14 would make it a circle.
 */
const BADGE = moderateScale(28);

/**
 * The badge is positioned absolutely and so takes no room in the row. With unscaled numbers its
 * left half covers 14 of the gap of 24, which leaves 10 between it and the texts; a larger badge
 * needs a larger gap.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    // Leaves room for the lock, which overlaps the edge of the picture.
    gap: moderateScale(24),
    marginHorizontal: SIDE,
    marginBottom: moderateScale(10),
    paddingBottom: moderateScale(20),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  badge: {
    position: 'absolute',
    left: -BADGE / 2,
    bottom: -BADGE / 6,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: Colors.Common_Red,
  },
});
