import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar';
import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { ImageAssets, Pictures } from '@/components/ImageAssets';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { PressArea } from '@/components/PressArea';
import { edges } from '@/components/safeArea';
import { moderateScale } from '@/components/ScreenSizing';
import type { UserProfile } from '@/core/records/people';
import { getMonthandYear } from '@/core/time';
import { open } from '@/navigation/open';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { ProfileAboutInfo } from './About/components/ProfileAboutInfo';
import { ChangePicture, type ProfilePicture, RemovePicture } from './components/ChangePicture';

const TITLE = 'Edit Profile';

/** The pictures of the own profile, and the way to its texts. */
export const ProfileEdit = () => (
  <OwnProfile title={TITLE}>{({ profile }) => <Editor {...profile} />}</OwnProfile>
);

function Editor({ profile_image, background_image, address, joined_date }: UserProfile) {
  const [changing, change] = useState<ProfilePicture>();
  const [removing, remove] = useState<ProfilePicture>();

  return (
    <Page title={TITLE}>
      <ScrollView contentContainerStyle={styles.page}>
        <Section
          title="Profile Picture"
          onEdit={() => change('profile')}
          onDelete={profile_image ? () => remove('profile') : undefined}
        >
          <Avatar source={profile_image} size={130} style={styles.portrait} />
        </Section>
        <Section
          title="Cover Picture"
          onEdit={() => change('cover')}
          onDelete={background_image ? () => remove('cover') : undefined}
        >
          <Picture
            source={background_image}
            placeholder={Pictures.dummy_wallimage}
            style={styles.cover}
          />
        </Section>
        <Section title="Basic Info" onEdit={() => open('EditBasicInfo')}>
          <ProfileAboutInfo
            isEntry={false}
            row={{ icon: ImageAssets.location, title: 'From', text: address || 'Add your address' }}
          />
          <View style={styles.line} />
          <ProfileAboutInfo
            isEntry={false}
            row={{
              icon: ImageAssets.clock,
              title: 'Joined on',
              text: getMonthandYear(joined_date),
            }}
          />
        </Section>
      </ScrollView>
      {changing && <ChangePicture kind={changing} onClose={() => change(undefined)} />}
      {removing && <RemovePicture kind={removing} onClose={() => remove(undefined)} />}
    </Page>
  );
}

interface SectionProps {
  title: string;
  onEdit: () => void;
  onDelete?: () => void;
  children: ReactNode;
}

const Section = ({ title, onEdit, onDelete, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
        {title}
      </Text>
      <PressArea label={`Edit ${title}`} onPress={onEdit} style={styles.button}>
        <Text style={styles.edit}>Edit</Text>
      </PressArea>
      {onDelete && (
        <PressArea label={`Remove ${title}`} onPress={onDelete} style={styles.button}>
          <Icon source={Pictures.delete} size={20} color={Colors.Common_Red} />
        </PressArea>
      )}
    </View>
    {children}
  </View>
);

const EDGE = moderateScale(16);

const styles = StyleSheet.create({
  page: { paddingBottom: edges.bottom },
  section: {
    gap: moderateScale(14),
    padding: EDGE,
    paddingTop: moderateScale(8),
    borderBottomWidth: 5,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  // The small words in their large buttons end where the pictures do.
  head: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4), marginRight: -10 },
  title: { flex: 1 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  edit: { ...CommonStyle.fontMedium14, color: Colors.Common_Red },
  portrait: { alignSelf: 'center' },
  cover: { width: '100%', aspectRatio: 16 / 9, borderRadius: moderateScale(14) },
  line: { height: 1, marginLeft: moderateScale(48), backgroundColor: Colors.LineGreyColor },
});
