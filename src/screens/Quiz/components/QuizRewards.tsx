import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Picture } from '@/components/Picture';
import { moderateScale } from '@/components/ScreenSizing';
import { TitleWithViewMoreOption } from '@/components/TitleWithViewMoreOption';
import type { QuizReward } from '@/core/records/quiz';

/** What can be won in a quiz. */
export const QuizRewards = ({ rewards }: { rewards: QuizReward[] }) => (
  <View>
    <TitleWithViewMoreOption title="Rewards" hideOption containerStyle={styles.title} />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {rewards.map(({ title, description, image }, index) => (
        <View key={index} style={styles.card}>
          <Text style={[CommonStyle.fontMedium14Grey, styles.text]}>{title}</Text>
          <Text style={[CommonStyle.fontRegular12Grey, styles.text]}>{description}</Text>
          <Picture source={image} style={styles.picture} />
        </View>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 15 },
  row: { gap: moderateScale(12), paddingHorizontal: 15 },
  card: {
    width: moderateScale(190),
    gap: moderateScale(6),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
  },
  text: { textAlign: 'center' },
  picture: {
    width: '100%',
    height: moderateScale(92),
    marginTop: 'auto',
    borderRadius: moderateScale(8),
  },
});
