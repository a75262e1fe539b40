import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonFlatlist } from '@/components/CommonFlatlist';
import { CommonStyle } from '@/components/CommonStyle';
import { Picture } from '@/components/Picture';
import { moderateScale } from '@/components/ScreenSizing';
import { TitleWithViewMoreOption } from '@/components/TitleWithViewMoreOption';
import type { QuizReward } from '@/core/records/quiz';

/** What can be won in a quiz. */
export const QuizRewards = ({ rewards }: { rewards: QuizReward[] }) => (
  <View>
    <TitleWithViewMoreOption title="Rewards" hideOption containerStyle={styles.title} />
    <CommonFlatlist
      data={rewards}
      keyExtractor={(_reward, index) => String(index)}
      renderItem={({ item: { title, description, image } }) => (
        <View style={styles.card}>
          <Text style={[CommonStyle.fontMedium14Grey, styles.text]}>{title}</Text>
          <Text style={[CommonStyle.fontRegular12Grey, styles.text]}>{description}</Text>
          <Picture source={image} style={styles.picture} />
        </View>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 15 },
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
