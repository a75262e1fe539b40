/*
 * Lays out a whole profile, from the pictures down to the family. The functions in `profileRows`
 * decide which facts appear and how they are masked, and this component only places their rows
 * into sections. `isCovered` is therefore passed to each of them, and it also adds a note above
 * the contact details. Hobbies and family are left out when they have nothing to show.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Section } from '@/components/page/Section';
import { getAge } from '@/components/text/CommonHelpers';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatrimonyProfile } from '@/core/records/matrimony';

import { basicRows, careerRows, contactRows, familyRows, type ProfileRow } from '../profileRows';
import { IconTitleDescription } from './IconTitleDescription';
import { ProfilePictures } from './ProfilePictures';

interface ProfileSectionsProps {
  /**
   * Masking is off unless the caller asks for it, so a screen that shows another member has to
   * pass `isCovered` itself.
   */
  profile: MatrimonyProfile;
  /** Masks what only connected members may see. */
  isCovered?: boolean;
}

/** All pictures and details of a profile. */
export function ProfileSections({ profile, isCovered = false }: ProfileSectionsProps) {
  const { first_name, my_self_desc, hobby, dob, username, feet, inch } = profile;
  // Built before the markup because the section's title depends on it: without any rows, the whole
  // section is dropped.
  const family = familyRows(profile, isCovered);
  // These chips are the same whether or not the profile is covered. A missing age leaves its place
  // empty instead of printing "undefined".
  const inBrief = [
    `${getAge(dob) ?? ''} years old`,
    `ID - ${username}`,
    `Height - ${feet}’ ${inch}”`,
  ];
  return (
    <>
      <ProfilePictures profile={profile} />
      <Section title={`About ${first_name}`}>
        <ShowMoreLessText
          text={my_self_desc}
          maxLength={400}
          textStyle={CommonStyle.fontRegular14}
        />
      </Section>
      <Section title="Contact Details">
        {isCovered && (
          <Text style={CommonStyle.fontRegular13}>
            You will see these once you are both connected.
          </Text>
        )}
        <Rows rows={contactRows(profile, isCovered)} />
      </Section>
      {hobby.length > 0 && (
        <Section title="Hobbies">
          <Chips texts={hobby.map(({ title }) => title)} />
        </Section>
      )}
      <Section title="Basic details">
        <Chips texts={inBrief} />
        <Rows rows={basicRows(profile, isCovered)} />
      </Section>
      <Section title="Career & Education">
        <Rows rows={careerRows(profile, isCovered)} />
      </Section>
      {family.length > 0 && (
        <Section title="Family Details">
          <Rows rows={family} />
        </Section>
      )}
    </>
  );
}

/**
 * The title is the key, so a list must not contain the same title twice. The whole row is spread
 * into the component, so a field added to `ProfileRow` reaches it as a prop of the same name.
 */
const Rows = ({ rows }: { rows: ProfileRow[] }) => (
  <View>
    {rows.map((row) => (
      <IconTitleDescription key={row.title} {...row} />
    ))}
  </View>
);

/**
 * Uses the index as key because two hobbies may have the same title. That works here since the
 * chips hold no state of their own.
 */
const Chips = ({ texts }: { texts: string[] }) => (
  <View style={styles.chips}>
    {texts.map((text, index) => (
      <Text key={index} style={[CommonStyle.fontRegular13, styles.chip]}>
        {text}
      </Text>
    ))}
  </View>
);

/**
 * Chips wrap onto further lines instead of scrolling, so all of them can be seen at once.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  chip: {
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(7),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.Light_Gray,
    overflow: 'hidden',
  },
});
