/*
 * Asks one question and turns the answer into navigation: Yes opens the registration form, No
 * opens a different screen. The answer itself is neither stored nor sent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DarkPage } from '@/components/page/DarkPage';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

/** Only Christians can register. */
export function GetIdentity() {
  return (
    <DarkPage
      heading="Are you a Christian?"
      text="Click on yes if you are a christian or else click on the no option."
      centred
    >
      <View style={styles.answers}>
        <Answer text="Yes" onPress={() => open('Register')} />
        <Answer text="No" onPress={() => open('HomeScreenNonChr')} />
      </View>
    </DarkPage>
  );
}

/**
 * Both answers share one look and differ only in their text and handler.
 */
function Answer({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <PressArea onPress={onPress} style={styles.answer}>
      <Text style={[CommonStyle.fontMedium18, styles.text]}>{text}</Text>
    </PressArea>
  );
}

/**
 * Width, height and corner radius derive from this one value. The shape is a circle only while the
 * radius is half the side: before scaling, 96 gives 48.
 */
const DIAMETER = moderateScale(96);

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', gap: moderateScale(28), marginTop: moderateScale(10) },
  answer: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIAMETER / 2,
    backgroundColor: Colors.Common_White,
  },
  text: { color: Colors.Common_Red },
});
