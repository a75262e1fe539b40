/*
 * Shows another member's profile with its posts, friends and details, each only if the member's
 * settings permit it. The profile and the posts are loaded separately by the same id, and the list
 * waits for the profile before it gets any posts. Until then, the head shows the name and picture
 * that came with the route. Actions such as blocking run through `useActions`, which both the
 * options sheet and the 'Unblock' button use, so they share one busy state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ProfilePicFullScreen } from '@/components/media/ProfilePicFullScreen';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { EmptyState } from '@/components/status/EmptyState';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';
import type { UserProfileData } from '@/core/records/people';
import { getRelationStatus } from '@/core/text/AppUtils';
import { open, push } from '@/navigation/open';
import { openOwnProfile } from '@/navigation/openProfile';
import type { ScreenProps } from '@/navigation/routes';
import { actOnPerson, type PersonAction } from '@/shared/people/actOnPerson';
import { openChat } from '@/shared/people/openChat';
import { PostList } from '@/shared/posts/components/PostList';

import { MemberSheet } from './components/MemberSheet';
import { ProfileDetails } from './components/ProfileDetails';
import { ProfileFriends } from './components/ProfileFriends';
import { ProfileHead } from './components/ProfileHead';
import { useMember, useMemberPosts } from './useMember';

/** Another member's profile, as far as the viewer may see it. */
export function FriendsProfileMain({ route }: ScreenProps<'FriendsProfileMain'>) {
  // The name and picture are only a preview for the time of loading, and `full_name` may be
  // missing. Once `member` is there, its profile replaces them.
  const { user_id, full_name = '', profile_image } = route.params;
  const { member, isGone, failed, reload } = useMember(user_id);
  const posts = useMemberPosts(user_id);
  const { busy, act } = useActions(member, posts.refresh);
  const [inOptions, setInOptions] = useState(false);
  // Holds the picture that is shown full screen. An empty text means that none is.
  const [picture, setPicture] = useState('');

  // Despite the name of the value, 1 means that the profile is open. While there is no member yet,
  // this is false, so nothing is shown too early.
  const isOpen = member?.main_profile_lock === 1;
  // Only 0 hides the posts. Any other value, even a missing one, shows them as long as the profile
  // is open.
  const showsPosts = isOpen && member.post_visible !== 0;
  // This is an empty list and not null, because null stands for a profile that isn't there yet. A
  // locked profile thus counts as loaded, with no posts.
  const visiblePosts = showsPosts ? posts.items : [];
  const actions = member && (
    <>
      {member.friend_status === 1 && (
        <HeaderIcon
          picture={Pictures.messenger}
          label="Chat"
          onPress={() => openChat({ ...member.profile, user_id })}
        />
      )}
      <HeaderIcon
        picture={ImageAssets.threedots}
        label="Options"
        onPress={() => setInOptions(true)}
      />
    </>
  );

  // The list reports the failure of whichever load matters: the profile's until there is a member,
  // then that of the posts. Refreshing always starts both, so it can also recover from a profile
  // that failed to load.
  return (
    <Page title="Profile" actions={actions} busy={busy}>
      {isGone ? (
        <EmptyState picture={Pictures.no_profile} text="This profile is not available." />
      ) : (
        <PostList
          place="profile"
          {...posts}
          items={member ? visiblePosts : null}
          failed={member ? posts.failed : failed}
          failedText={member ? undefined : 'This profile could not be loaded.'}
          refresh={() => Promise.all([reload(), posts.refresh()])}
          ListHeaderComponent={
            <>
              <ProfileHead
                profile={member?.profile ?? { full_name, profile_image }}
                lines={[member?.profile.bio ?? '']}
                onPicture={isOpen ? setPicture : undefined}
              />
              {member && <Content member={member} onUnblock={() => void act('unblock')} />}
              {showsPosts && <View style={CommonStyle.paritionLine} />}
            </>
          }
          emptyText={showsPosts ? 'No posts yet.' : ''}
          endText="No more post at the moment"
        />
      )}
      {member && inOptions && (
        <MemberSheet
          member={member}
          onAct={async (action) => {
            // If the action fails, the sheet stays open, so the member can try again or choose
            // another one.
            if (await act(action)) setInOptions(false);
          }}
          onClose={() => setInOptions(false)}
        />
      )}
      {!!picture && (
        <ProfilePicFullScreen imageurl={picture} visiblestatus={() => setPicture('')} />
      )}
    </Page>
  );
}

/** Returns `act`, which for example blocks or reports the member. It resolves to true if that has worked. */
function useActions(member: UserProfileData | undefined, onDone: () => unknown) {
  // Whether the screen is still in front is asked only after the request. A viewer who has moved
  // on in the meantime isn't taken to another page.
  const screen = useNavigation();
  const { busy, run } = useTask();
  async function act(action: PersonAction) {
    // Without a loaded member there is nobody to act on, and false tells the caller that nothing
    // has happened.
    if (!member) return false;
    const { profile, friend_status } = member;
    const person = { user_id: profile.id, full_name: profile.full_name, friend_status };
    // No message is needed: the options now offer to cancel the request.
    const said = action === 'ask' ? '' : undefined;
    // `actOnPerson` also gets the current `friend_status`, not just the id and the name. If the
    // task fails, the posts aren't refreshed and no page is opened.
    const isDone = await run(() => actOnPerson(person, action, said));
    if (!isDone) return false;
    // The refresh isn't awaited, so the sheet can close at once.
    void onDone();
    // The profile of a blocked member is empty, so the screen changes to the member's own profile.
    if (action === 'block' && screen.isFocused()) openOwnProfile();
    return true;
  }
  return { busy, act };
}

interface ContentProps {
  member: UserProfileData;
  onUnblock: () => void;
}

/**
 * Draws what comes between the head and the posts. A block by the viewer takes precedence over the
 * lock: if both apply, only 'Unblock' is offered. The friends need an open profile and
 * `friend_list` 1.
 */
function Content({ member, onUnblock }: ContentProps) {
  const { profile, friendlist, totalfriends, mutual } = member;
  const { id: user_id, full_name, relationship } = profile;
  const isOpen = member.main_profile_lock === 1;
  // A status of 0 is shown as a dash. This is different from a hidden status, for which
  // `relationship` is undefined below.
  const relation = relationship === 0 ? '-' : getRelationStatus(relationship);
  // The whole loaded record goes along as a parameter.
  const openAbout = () => push('FriendsProfileAbout', { userInitialInfo: member });
  // With 12 friends, 3 of them mutual, the count reads '12 (3 Mutual) '. With none, it is left out
  // instead of showing a zero.
  return (
    <>
      <ProfileDetails
        profile={profile}
        relationship={member.relationship_visible === 1 ? relation : undefined}
        about={isOpen ? { name: full_name, onPress: openAbout } : undefined}
      />
      {isOpen && member.friend_list === 1 && (
        <ProfileFriends
          friends={friendlist}
          count={totalfriends > 0 ? `${totalfriends} (${mutual} Mutual) ` : undefined}
          onAll={() => open('FriendsList', { user_id })}
        />
      )}
      {member.blockstatus === '1' ? (
        <Closed text={`You have blocked ${full_name}`} button="Unblock" onPress={onUnblock} />
      ) : (
        !isOpen && (
          <Closed
            text="Profile Locked"
            button="Learn More"
            onPress={() => open('ProfileLocking')}
          />
        )
      )}
    </>
  );
}

interface ClosedProps {
  text: string;
  button: string;
  onPress: () => void;
}

/** Shown instead of the posts. It says why there are none. */
const Closed = ({ text, button, onPress }: ClosedProps) => (
  <View style={styles.closed}>
    <View style={styles.lock}>
      <Icon source={Pictures.profile_lock} size={34} color={Colors.Common_Red} />
    </View>
    <Text style={[CommonStyle.fontMedium16Grey, styles.text]}>{text}</Text>
    <ButtonComp title={button} onPress={onPress} btnContainerStyle={styles.button} />
  </View>
);

/**
 * The radius of the lock's background is half its width, 36 of 72, which makes it a circle.
 */
const styles = StyleSheet.create({
  closed: {
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(24),
    borderTopWidth: 5,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
  lock: {
    width: moderateScale(72),
    height: moderateScale(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(36),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
  text: { textAlign: 'center' },
  button: { minWidth: moderateScale(140) },
});
