/*
 * Draws the three tabs of an NGO's page from one loaded profile. The tabs hold no state and load
 * nothing: whatever they show comes from the ngo they are given, so a reload by the parent is
 * enough to update them. Certificates and gallery both go through PictureTiles, which gets a name
 * to tell the two kinds apart. The first and the last tab also depend on whether the NGO belongs
 * to the member.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Section } from '@/components/page/Section';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textScale, width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { NgoProfile } from '@/core/records/ngo';

import { PictureTiles } from './PictureTiles';

/**
 * One set of props fits all three tabs, so a parent can treat them alike. OurWork reads only ngo,
 * because it looks the same for everyone.
 */
interface DetailPageProps {
  /**
   * Empty texts are handled where they are shown. An empty fund_taken appears as "$ 0", an empty
   * address2 adds no line break after address1, and an empty phone leaves out the whole line, so
   * that no lone country code remains.
   */
  ngo: NgoProfile;
  /**
   * Switches between the owner's view and the visitor's. The owner gets the box for annual reports
   * where a visitor sees the funds taken, and the "Donate" button is left out, since it is meant
   * for others.
   */
  isOwn: boolean;
}

/** The first tab: the NGO, its certificates and its funds. */
export const WhoWeAre = ({ ngo, isOwn }: DetailPageProps) => (
  <>
    <View style={[CommonStyle.sectionView, styles.head]}>
      <Text role="heading" style={CommonStyle.pageHeadingBlack}>
        {ngo.name}
      </Text>
      <Text style={styles.type}>{ngo.ngo_type}</Text>
    </View>
    <Section title="About">
      <Text style={styles.text}>{ngo.about}</Text>
    </Section>
    <Section title="Certificate/License">
      <PictureTiles name="certificate" pictures={ngo.certificate} />
    </Section>
    {isOwn ? (
      <Section last title="Funds Taken/Given">
        <PressArea onPress={() => showToast('Coming soon')} style={[styles.box, styles.report]}>
          <Icon source={ImageAssets.annualIcon} size={32} />
          <View style={styles.texts}>
            <Text style={CommonStyle.fontMedium14Grey}>Annual Reports</Text>
            <Text style={styles.link}>View/Download</Text>
          </View>
        </PressArea>
      </Section>
    ) : (
      <Section last title="Funds Taken">
        <View style={styles.box}>
          <Text style={CommonStyle.fontMedium18Grey}>$ {ngo.fund_taken || '0'}</Text>
        </View>
      </Section>
    )}
  </>
);

/** The second tab: the NGO's work, members and pictures. */
export const OurWork = ({ ngo }: DetailPageProps) => (
  <>
    <Section title="Work Detail">
      <Text style={styles.text}>{ngo.work_details}</Text>
    </Section>
    <Section title="Our Members">
      <View style={styles.chips}>
        {ngo.member.map(({ id, name }) => (
          <Text key={id} style={styles.chip}>
            {name}
          </Text>
        ))}
      </View>
    </Section>
    <Section last title="Our Gallery">
      <PictureTiles name="picture" pictures={ngo.gallery} />
    </Section>
  </>
);

/** The third tab: address and phone number. */
export const ReachUs = ({ ngo, isOwn }: DetailPageProps) => (
  <View style={styles.contact}>
    <Text role="heading" style={CommonStyle.fontMedium18Grey}>
      Get in touch
    </Text>
    <View style={styles.box}>
      <Text style={CommonStyle.fontMedium14Grey}>Address</Text>
      <Fact icon={ImageAssets.location} textStyle={styles.text}>
        {ngo.address1}
        {ngo.address2 !== '' && `\n${ngo.address2}`}
      </Fact>
    </View>
    <View style={styles.box}>
      <Text style={CommonStyle.fontMedium14Grey}>Contact info</Text>
      {ngo.phone !== '' && (
        <Fact icon={Pictures.phone} textStyle={styles.text}>
          +{ngo.country_code} {ngo.phone}
        </Fact>
      )}
    </View>
    <Picture source={ImageAssets.donationimg} fit="contain" style={styles.donation} />
    {!isOwn && <ButtonComp title="Donate" onPress={() => showToast('Coming Soon')} />}
  </View>
);

/**
 * The donation picture has a computed size, which must follow the padding of contact: the same
 * moderateScale(15) is taken off on both sides. If that comes to 15 in a window 390 wide, the
 * picture is 360 wide and, at half of that, 180 high. Changing the padding alone would make the
 * picture too wide or too narrow for its column.
 */
const styles = StyleSheet.create({
  head: { gap: moderateScale(4) },
  type: {
    ...CommonStyle.fontMedium13,
    color: Colors.Common_Red,
    textTransform: 'capitalize',
  },
  text: { ...CommonStyle.fontRegular14, lineHeight: textScale(21), color: Colors.GREY4A4A },
  box: {
    gap: moderateScale(8),
    padding: moderateScale(14),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
  report: inRow(14),
  texts: { flex: 1, gap: moderateScale(2) },
  link: { ...CommonStyle.fontRegular13, color: Colors.Common_Red },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  chip: {
    ...CommonStyle.fontRegular13,
    paddingVertical: moderateScale(7),
    paddingHorizontal: moderateScale(14),
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: Colors.Light_Gray,
    textTransform: 'capitalize',
  },
  contact: { gap: moderateScale(14), padding: moderateScale(15) },
  donation: {
    width: width - 2 * moderateScale(15),
    height: (width - 2 * moderateScale(15)) / 2,
    borderRadius: moderateScale(10),
  },
});
