/*
 * Presents the member's referral code with ways to copy it or share it as a link, followed by an
 * explanation of the programme. The code comes from the profile in the store, and a request for
 * the profile is made when none is there. Until a code exists, both the copy and the share buttons
 * stay disabled, so neither handler runs with an empty code. Sharing reports its progress through
 * a busy flag, which puts up the progress bar.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ProgressBar } from '@/components/overlay/ProgressBar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width, textScale } from '@/components/theme/ScreenSizing';
import { getProfileData } from '@/core/data/ownProfile';
import { showToast } from '@/core/device/toast';
import { useShareLink } from '@/core/hooks/useShareLink';
import { useStore } from '@/core/store/Store';
import { copyText } from '@/platform/system/clipboard';

/**
 * Each text is also the React key of its row, so no two may be equal.
 */
const referPoints = [
  'Share Referral Link: Share your unique link with others.',
  'Invite to Register: Encourage them to sign up using your link.',
  "Earn Rewards: You'll receive 1% of $10 as reward on every successful registration.",
  'Track Referrals: Monitor your progress and rewards.',
  'Benefits: Get benefits from successful referral by referring others.',
];

/** The member's own code; "" until the profile has come. */
function useOwnCode() {
  const profile = useStore((state) => state.globalReducer.myProfileData);
  // Only null counts as missing. A profile that has come without a code gives "" and starts no
  // further request.
  const isMissing = profile === null;
  // Depends on the flag and not on the profile itself, so changes within a loaded profile do not
  // request it again; a return to null does.
  useEffect(() => {
    // The result is not used here. The code reaches the screen through the store selector above,
    // which renders again when the profile changes.
    if (isMissing) void getProfileData();
  }, [isMissing]);
  return profile?.referral_code ?? '';
}

export function HowItWorksSection() {
  const code = useOwnCode();
  const { busy, shareLink } = useShareLink();

  // The second handler catches a failed copy only, not an error from the first toast. The code is
  // copied as stored, while the style shows it in capitals: "ab12" appears as "AB12" but is copied
  // as "ab12".
  const copy = () =>
    copyText(code).then(
      () => showToast('Referral code Copied!'),
      () => showToast('The code could not be copied'),
    );

  // A single space stands in for the missing code, so the line keeps its height and the box does
  // not jump when the code arrives.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={CommonStyle.fontMedium20Grey}>
        Share & Earn
      </Text>
      <Text style={CommonStyle.fontRegular14Grey}>Refer & Earn upto $50.00</Text>
      <Picture source={ImageAssets.ReferBanner} fit="contain" style={styles.banner} />

      <View style={styles.codeBox}>
        <View style={styles.code}>
          <Text style={CommonStyle.fontRegular12Grey7070}>Share your code</Text>
          <Text style={[CommonStyle.fontMedium18, styles.codeText]}>{code || ' '}</Text>
        </View>
        <PressArea label="Copy code" disabled={!code} onPress={copy}>
          <Icon source={ImageAssets.copy} size={22} />
        </PressArea>
      </View>

      <Text style={CommonStyle.fontRegular13Grey}>Share via</Text>
      <View style={styles.ways}>
        <Icon source={ImageAssets.ReferFb} size={44} />
        <Icon source={ImageAssets.ReferWhatsapp} size={44} />
        <Icon source={ImageAssets.ReferInsta} size={44} />
        <PressArea
          label="Share link"
          disabled={!code}
          onPress={() => shareLink({ type: 'refer', referid: code })}
        >
          <Icon source={ImageAssets.ReferShare} size={44} />
        </PressArea>
      </View>

      <Text role="heading" style={CommonStyle.fontMedium16Grey}>
        How our referral program works?
      </Text>
      <View style={styles.points}>
        {referPoints.map((text) => (
          <View key={text} style={styles.point}>
            <View style={styles.dot} />
            <Text style={[CommonStyle.fontRegular13Grey, styles.pointText]}>{text}</Text>
          </View>
        ))}
      </View>
      {busy && <ProgressBar />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: moderateScale(14),
    padding: moderateScale(20),
    paddingBottom: moderateScale(30),
  },
  banner: { width: (width * 2) / 3, height: (width * 2) / 5 },
  codeBox: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(12),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.RED,
    borderRadius: moderateScale(10),
  },
  code: { flex: 1, gap: moderateScale(4) },
  codeText: { color: Colors.RED, textTransform: 'uppercase' },
  ways: { flexDirection: 'row', gap: moderateScale(16), marginBottom: moderateScale(10) },
  points: { alignSelf: 'stretch', gap: moderateScale(10) },
  point: { flexDirection: 'row', gap: moderateScale(10) },
  pointText: { flex: 1, lineHeight: textScale(19) },
  dot: {
    width: 6,
    height: 6,
    marginTop: moderateScale(7),
    borderRadius: 3,
    backgroundColor: Colors.RED,
  },
});
