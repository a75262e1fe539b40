/*
 * Draws one review of a place: the author's picture and name with the age of the review, then the
 * star rating, then the children. `review.text` only decides whether the children appear; the card
 * doesn't draw the text itself, so the caller passes it in the form it wants.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { PlaceReview } from '@/core/records/places';

interface ReviewCardProps {
  review: PlaceReview;
  /**
   * Comes after the card's own style, so where both set a value, such as `gap`, this one wins.
   */
  style?: StyleProp<ViewStyle>;
  /** The text of the review. It is left out if the author has written nothing. */
  children: ReactNode;
}

/** A review of a church. */
export const ReviewCard = ({ review, style, children }: ReviewCardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.author}>
      <Avatar source={review.profile_photo_url} size={36} />
      <View style={styles.names}>
        <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14Grey}>
          {review.author_name}
        </Text>
        <Text style={CommonStyle.fontRegular12Grey7070}>{review.relative_time_description}</Text>
      </View>
    </View>
    <View accessible aria-label={`${review.rating} stars`} role="img" style={styles.rating}>
      <Icon source={ImageAssets.star} size={15} />
      <Text style={CommonStyle.fontMedium13}>{review.rating}</Text>
    </View>
    {review.text !== '' && children}
  </View>
);

/**
 * `names` takes the width left beside the picture, so a long name wraps inside the row.
 */
const styles = StyleSheet.create({
  card: { gap: moderateScale(8) },
  author: inRow(10),
  names: { flex: 1 },
  rating: inRow(5),
});
