/*
 * Lists the reviews passed with the route, each with a text that can be unfolded. Nothing is
 * loaded here, so the page shows just what the screen before it had.
 */
import { FlatList, StyleSheet, Text } from 'react-native';

import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { ScreenProps } from '@/navigation/routes';

import { ChurchPage } from './components/ChurchPage';
import { ReviewCard } from './components/ReviewCard';

/** All reviews of a church. */
export function NearbyChurchReviewList({ route }: ScreenProps<'NearbyChurchReviewList'>) {
  // The reviews stay the same while the page is open, so their index is good enough as a key.
  const { reviews, locationName } = route.params;
  return (
    <ChurchPage address={locationName}>
      <FlatList
        data={reviews}
        keyExtractor={(_review, index) => String(index)}
        renderItem={({ item }) => (
          <ReviewCard review={item} style={styles.review}>
            <ShowMoreLessText text={item.text} textStyle={CommonStyle.fontRegular13} />
          </ReviewCard>
        )}
        ListHeaderComponent={
          <Text role="heading" style={styles.title}>
            Reviews
          </Text>
        }
      />
    </ChurchPage>
  );
}

/**
 * The title has no padding below, because the first review brings its own 15 above its text and
 * the space would double.
 */
const styles = StyleSheet.create({
  title: { ...CommonStyle.fontMedium16Grey, padding: moderateScale(15), paddingBottom: 0 },
  review: {
    padding: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
});
