/*
 * Three introductory pages share one layout and differ only in the picture, heading, heading size
 * and text they hand to it. The layout first draws the picture behind the whole page, then
 * measures the block of texts. If the texts would run past the empty upper part of the picture,
 * the picture moves into a small frame above them, inside the scrolling content. The constants
 * below the components tie the measurement to the styles, so they have to be changed together.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { height, moderateScale } from '@/components/theme/ScreenSizing';
import { actuatedNormalize } from '@/core/text/AppUtils';

interface PageProps {
  picture: PictureSource;
  heading: string;
  /**
   * Size before actuatedNormalize scales it; 24 when left out.
   */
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

/**
 * The layout is chosen after measuring: onLayout reports the height of the texts alone, and TOP is
 * added because the content starts that far down. With a window height of 800, SKY is 320; if TOP
 * is 100, texts up to 220 high keep the full picture and taller ones get the frame. The frame
 * stands outside the measured View and does not change its width, so showing it cannot alter the
 * result and make the layouts alternate.
 */
function Page({ picture, heading, headingSize = 24, text }: PageProps) {
  // Starts with the full picture, as no height is known at the first render. Each later layout
  // decides afresh, so it can also turn back to false.
  const [isLong, setLong] = useState(false);
  return (
    <View style={styles.page}>
      {!isLong && <Picture source={picture} priority="high" style={StyleSheet.absoluteFill} />}
      <ScrollView contentContainerStyle={styles.content}>
        {isLong && (
          <View style={styles.frame}>
            <Picture source={picture} priority="high" style={styles.detail} />
          </View>
        )}
        <View
          onLayout={({ nativeEvent: { layout } }) => setLong(TOP + layout.height > SKY)}
          style={styles.texts}
        >
          <Text
            role="heading"
            style={[styles.heading, { fontSize: actuatedNormalize(headingSize) }]}
          >
            {heading}
          </Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Used both as the top padding of the content and in the comparison with SKY; the comparison is
 * right only while the two agree.
 */
const TOP = edges.top + moderateScale(48);
/** The pictures are empty down to here. Text that needs more room, as in a large font, goes below them. */
const SKY = height * 0.4;
/** The width of a picture above such a text. Its empty part is cut off. */
const FRAME = height * 0.26;

/**
 * The frame shows a band of the taller picture. At a window height of 800, FRAME is 208, the frame
 * is about 229 high and the picture about 449; some 46 are cut off below and 175 above.
 */
const styles = StyleSheet.create({
  // Leaves room for the dots and buttons.
  page: { flex: 1, paddingBottom: edges.bottom + moderateScale(68) },
  content: {
    gap: moderateScale(20),
    paddingTop: TOP,
    paddingHorizontal: moderateScale(24),
  },
  frame: {
    width: FRAME,
    height: FRAME * 1.1,
    alignSelf: 'center',
    borderRadius: moderateScale(20),
    overflow: 'hidden',
  },
  detail: { position: 'absolute', bottom: -FRAME * 0.22, width: FRAME, height: FRAME * 2.16 },
  texts: { gap: moderateScale(12) },
  heading: { fontFamily: 'SitkaHeading', color: Colors.Common_White },
  text: {
    fontFamily: 'SitkaHeading',
    fontSize: actuatedNormalize(15),
    color: Colors.White_Opacity_68,
  },
});
