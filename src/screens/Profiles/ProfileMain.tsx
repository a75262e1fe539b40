/*
 * Shows the member's own profile above the list of their posts. `OwnProfile` supplies the profile,
 * while the posts come from the stored list `ownPosts`, so changes made to that list elsewhere can
 * appear here. The head scrolls with the posts because it is the header of the list. Dialogs for
 * the pictures and the settings lie above the list, and their state is kept in `ProfilePage`,
 * since both the page header and the head open them.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ProgressBar } from '@/components/overlay/ProgressBar';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { ownPosts } from '@/core/data/posts';
import { getPrivacy } from '@/core/data/privacy';
import { useStoredList } from '@/core/hooks/useStoredList';
import type { UserProfileData } from '@/core/records/people';
import { getRelationStatus } from '@/core/text/AppUtils';
import { open } from '@/navigation/open';
import { OwnProfile } from '@/shared/people/OwnProfile';
import { usePreparedProfiles } from '@/shared/people/usePreparedProfiles';
import { PostList } from '@/shared/posts/components/PostList';
import { useAddStory } from '@/shared/stories/useAddStory';

import { ChangePicture, type ProfilePicture } from './components/ChangePicture';
import { OwnPostsHead } from './components/OwnPostsHead';
import { ProfileDetails } from './components/ProfileDetails';
import { ProfileFriends } from './components/ProfileFriends';
import { ProfileHead } from './components/ProfileHead';
import { SettingsSheet } from './components/SettingsSheet';

/**
 * The second line below the name, the same on every member's own profile.
 */
const CREED = 'Relying completely on who Jesus is and what he has done to be made right with God.';

/**
 * Used both for a list without posts and for the end of a list, so the two read the same.
 */
const NO_MORE = 'No more post at the moment';

/** Loads only the settings, because the profile is loaded together with its posts. */
const readPrivacy = () => void getPrivacy();

/** The member's own profile. */
export const ProfileMain = () => (
  <OwnProfile title="Profile">{(own) => <ProfilePage own={own} />}</OwnProfile>
);

/**
 * Separate from `ProfileMain` so that its hooks run only once there is a profile to work with.
 */
function ProfilePage({ own }: { own: UserProfileData }) {
  const posts = useStoredList(ownPosts);
  // One state serves both pictures: the camera in the page header sets 'cover', the one on the
  // portrait sets 'profile', and undefined closes the dialog. The two can therefore never be open
  // together.
  const [picture, changePicture] = useState<ProfilePicture>();
  const [inSettings, setInSettings] = useState(false);
  // Runs each time the screen comes into focus. The function is defined outside the component
  // because a new one on each render would start the effect again. It returns nothing, since an
  // effect may return only a cleanup function and not a promise.
  useFocusEffect(readPrivacy);
  usePreparedProfiles(own.friendlist);

  return (
    <Page
      title="Profile"
      actions={
        <>
          <HeaderIcon
            picture={ImageAssets.camera}
            label="Change cover photo"
            onPress={() => changePicture('cover')}
          />
          <HeaderIcon
            picture={ImageAssets.more}
            label="Settings and Privacy"
            onPress={() => setInSettings(true)}
          />
        </>
      }
    >
      <PostList
        place="own profile"
        {...posts}
        ListHeaderComponent={
          <>
            <Head own={own} onPicture={() => changePicture('profile')} />
            <OwnPostsHead hasPosts={!!posts.items?.length} />
          </>
        }
        emptyText={NO_MORE}
        endText={NO_MORE}
      />
      {picture && (
        <ChangePicture removable kind={picture} onClose={() => changePicture(undefined)} />
      )}
      {inSettings && <SettingsSheet onClose={() => setInSettings(false)} />}
    </Page>
  );
}

/**
 * The part above the posts: portrait, buttons, details and friends. It has the task of adding a
 * story to itself, so its progress doesn't concern the page.
 */
function Head({ own, onPicture }: { own: UserProfileData; onPicture: () => void }) {
  // `friendlist` decides whether a count is shown, but `totalfriends` is the number in it. With 6
  // friends in the list and a total of 40, it reads '40 Friends'. With an empty list, there is no
  // count.
  const { profile, friendlist, totalfriends } = own;
  const { busy, addStory } = useAddStory();
  // Without an address, the first line falls back to a fixed text, so it is never blank. The
  // details get `own` and the relationship without any check of visibility, as members see their
  // own profiles in full.
  return (
    <>
      <ProfileHead
        profile={profile}
        lines={[profile.address || 'India', CREED]}
        badge={
          <PressArea label="Change profile photo" onPress={onPicture} style={styles.camera}>
            <Icon source={ImageAssets.camera} size={18} color={Colors.Common_White} />
          </PressArea>
        }
      />
      <View style={styles.buttons}>
        <Button title="Add Story" picture={ImageAssets.plus} onPress={() => void addStory()} />
        <Button
          title="Edit Profile"
          picture={ImageAssets.editEvent}
          onPress={() => open('ProfileEdit')}
        />
      </View>
      <ProfileDetails
        own
        profile={profile}
        relationship={getRelationStatus(profile.relationship)}
        about={{ name: 'Info', onPress: () => open('ProfileAbout') }}
      />
      <ProfileFriends
        friends={friendlist}
        count={friendlist.length > 0 ? `${totalfriends} Friends` : undefined}
        onAll={() => open('MyFriendsList')}
      />
      {busy && <ProgressBar />}
    </>
  );
}

interface ButtonProps {
  title: string;
  picture: PictureSource;
  onPress: () => void;
}

/**
 * The buttons share the row equally through `flex: 1`, and `minWidth` decides when they no longer
 * fit side by side and wrap.
 */
const Button = ({ title, picture, onPress }: ButtonProps) => (
  <PressArea onPress={onPress} style={styles.button}>
    <Icon source={picture} size={18} color={Colors.Common_White} />
    <Text style={CommonStyle.fontMedium14White}>{title}</Text>
  </PressArea>
);

/**
 * The camera's radius of 18 is half its size of 36, which makes it round. If one changes, the
 * other has to follow.
 */
const styles = StyleSheet.create({
  camera: {
    width: moderateScale(36),
    height: moderateScale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.Common_White,
    borderRadius: moderateScale(18),
    backgroundColor: Colors.Common_Red,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(15),
    paddingBottom: moderateScale(18),
  },
  button: {
    flex: 1,
    // With large texts, the buttons are below each other.
    minWidth: textBoxScale(130),
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    borderRadius: moderateScale(6),
    backgroundColor: Colors.Common_Red,
  },
});
