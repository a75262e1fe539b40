/*
 * Lists the rewards of a quiz as bordered cards under a heading without its option. The keys are
 * positions in the list, so rewards with the same title don't clash, but a reward has no identity
 * of its own if the order changes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { QuizReward } from '@/core/records/quiz';

/** The rewards of a quiz. */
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

/**
 * The cards have a fixed width, and the picture fills what the padding leaves of it. Its automatic
 * top margin takes up spare height, so it stays at the lower edge when a card is taller than its
 * texts need.
 */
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
