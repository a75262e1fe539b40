import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { Pictures, type PictureSource } from '@/components/ImageAssets';
import { Picture } from '@/components/Picture';
import { edges } from '@/components/safeArea';
import { height, moderateScale } from '@/components/ScreenSizing';
import { actuatedNormalize } from '@/core/AppUtils';

interface PageProps {
  picture: PictureSource;
  heading: string;
  headingSize?: number;
  text: string;
}

export function OnBoardingOne() {
  return (
    <Page
      picture={Pictures.on_boarding1}
      heading="Chat, connect and build a network together"
      text="Forming a noble association for the people sharing a common and thoughtful belief."
    />
  );
}

export function OnBoardingTwo() {
  return (
    <Page
      picture={Pictures.on_boarding2}
      heading="Positive & uplifiting music, videos & books."
      headingSize={28}
      text="Get access to hearing some positive and spiritual music as well as religious videos and books."
    />
  );
}

export function OnBoardingThree() {
  return (
    <Page
      picture={Pictures.on_boarding3}
      heading="Share faith, love and Church Life"
      text="You can now share mutual interests and beliefs related to the noble christian community."
    />
  );
}

function Page({ picture, heading, headingSize = 24, text }: PageProps) {
  const [reach, setReach] = useState(0);
  return (
    <View style={styles.page}>
      <Picture
        source={picture}
        priority="high"
        style={[StyleSheet.absoluteFill, reach > SKY && styles.faint]}
      />
      <Text role="heading" style={[styles.heading, { fontSize: actuatedNormalize(headingSize) }]}>
        {heading}
      </Text>
      <Text
        onLayout={({ nativeEvent: { layout } }) => setReach(layout.y + layout.height)}
        style={styles.text}
      >
        {text}
      </Text>
    </View>
  );
}

/** Down to here the pictures are empty; large texts need more. */
const SKY = height * 0.4;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: moderateScale(12),
    paddingTop: edges.top + moderateScale(48),
    paddingHorizontal: moderateScale(24),
  },
  faint: { opacity: 0.2 },
  heading: { fontFamily: 'SitkaHeading', color: Colors.Common_White },
  text: {
    fontFamily: 'SitkaHeading',
    fontSize: actuatedNormalize(15),
    color: Colors.White_Opacity_68,
  },
});
