/*
 * Shows a top story in one of two sizes, using a StoryCard without a foot or buttons, so that
 * pressing anywhere on the card opens the story.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { NewsItem } from '@/core/records/news';

import { StoryCard } from './StoryCard';

interface TopStoryCompProps {
  item: NewsItem;
  /** Makes the story as wide as the page. Otherwise it is a card in a strip. */
  isWide?: boolean;
  onPress: () => void;
}

export const TopStoryComp = ({ item, isWide = false, onPress }: TopStoryCompProps) => (
  <StoryCard
    image={item.file_names}
    size={isWide ? WIDE : NARROW}
    heading={
      <View style={styles.heading}>
        <View style={styles.dot} />
        <Text style={styles.location}>{item.location}</Text>
      </View>
    }
    text={item.title}
    numberOfLines={isWide ? 5 : 3}
    onPress={onPress}
  />
);

/**
 * With a width of 360 the card is 240 by 150, which leaves room for part of another card beside
 * it.
 */
const NARROW = { width: width / 1.5, height: width / 2.4 };
/**
 * The 30 matches the padding of 15 that TopStoryLisitng puts on both sides of a story, so the two
 * have to change together. With a width of 360 the picture is 330 by 200.
 */
const WIDE = { width: width - 30, height: width / 1.8 };

const styles = StyleSheet.create({
  heading: inRow(6),
  dot: {
    width: moderateScale(7),
    height: moderateScale(7),
    borderRadius: moderateScale(4),
    backgroundColor: Colors.DOT_RED,
  },
  location: { ...CommonStyle.fontMedium13Grey, flexShrink: 1 },
});
