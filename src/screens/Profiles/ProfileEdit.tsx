/*
 * Shows the member's portrait, cover and basic details, with a way to change each. The pictures
 * are changed in dialogs on this page, while the texts are edited on a page of their own.
 * `OwnProfile` supplies the profile, and `Editor` keeps only which dialog is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '@/components/page/Page';
import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { UserProfile } from '@/core/records/people';
import { getMonthandYear } from '@/core/text/time';
import { open } from '@/navigation/open';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { ProfileAboutInfo } from './About/components/ProfileAboutInfo';
import { ChangedSection } from './components/ChangedSection';
import { ChangePicture, type ProfilePicture, RemovePicture } from './components/ChangePicture';

const TITLE = 'Edit Profile';

/** The page on which members change the pictures of their profiles. A link opens the form for the texts. */
export const ProfileEdit = () => (
  <OwnProfile title={TITLE}>{({ profile }) => <Editor {...profile} />}</OwnProfile>
);

/**
 * The profile's fields arrive as separate props and aren't copied into state, so the page shows a
 * new picture as soon as `OwnProfile` passes one.
 */
function Editor({ profile_image, background_image, address, joined_date }: UserProfile) {
  // Both states name the picture that the dialog is about, and undefined means that the dialog is
  // closed.
  const [changing, change] = useState<ProfilePicture>();
  const [removing, remove] = useState<ProfilePicture>();

  // Deleting is offered only for a picture that exists: without `onDelete`, a section has just its
  // edit action. A missing cover shows a placeholder, and an empty address becomes an invitation
  // to add one.
  return (
    <Page title={TITLE}>
      <ScrollView contentContainerStyle={styles.page}>
        <ChangedSection
          title="Profile Picture"
          onEdit={() => change('profile')}
          onDelete={profile_image ? () => remove('profile') : undefined}
        >
          <Avatar source={profile_image} size={130} style={styles.portrait} />
        </ChangedSection>
        <ChangedSection
          title="Cover Picture"
          onEdit={() => change('cover')}
          onDelete={background_image ? () => remove('cover') : undefined}
        >
          <Picture
            source={background_image}
            placeholder={ImageAssets.dummyWallpaper}
            style={styles.cover}
          />
        </ChangedSection>
        <ChangedSection title="Basic Info" onEdit={() => open('EditBasicInfo')}>
          <ProfileAboutInfo
            row={{ icon: ImageAssets.location, title: 'From', text: address || 'Add your address' }}
          />
          <ProfileAboutInfo
            divided
            row={{
              icon: ImageAssets.clock,
              title: 'Joined on',
              text: getMonthandYear(joined_date),
            }}
          />
        </ChangedSection>
      </ScrollView>
      {changing && <ChangePicture kind={changing} onClose={() => change(undefined)} />}
      {removing && <RemovePicture kind={removing} onClose={() => remove(undefined)} />}
    </Page>
  );
}

/**
 * The cover keeps a ratio of 16 to 9 at any width, so a width of 320 gives a height of 180.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: edges.bottom },
  portrait: { alignSelf: 'center' },
  cover: { width: '100%', aspectRatio: 16 / 9, borderRadius: moderateScale(14) },
});
