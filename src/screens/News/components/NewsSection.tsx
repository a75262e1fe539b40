/*
 * Lays out a story of the front page as a StoryCard with the location above the headline, the age
 * below it and two buttons. It holds no state: the icon and label of the save button follow
 * isSaved, so they change when the caller passes an updated story.
 */
import { StyleSheet, Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { TimeAgo } from '@/components/text/TimeAgo';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { width } from '@/components/theme/ScreenSizing';
import type { NewsItem } from '@/core/records/news';
import { getTimeSlicewithtimestamp } from '@/core/text/time';

import { isSaved } from '../saving';
import { wordsOf } from '../texts';
import { StoryButton } from './StoryButton';
import { StoryCard } from './StoryCard';

/**
 * The callbacks get no story, so the caller has to bind them to the item. onSavePress is also
 * called for a story that is already saved.
 */
interface NewsSectionProps {
  item: NewsItem;
  onPress: () => void;
  onSavePress: () => void;
  onSharePress: () => void;
}

/** A story on the front page, with buttons to save and share it. */
export const NewsSection = ({ item, onPress, onSavePress, onSharePress }: NewsSectionProps) => (
  <StoryCard
    image={item.file_names}
    size={SIZE}
    heading={<Text style={styles.location}>{item.location}</Text>}
    text={item.title}
    numberOfLines={3}
    foot={<TimeAgo time={item.created_date} phrase={getTimeSlicewithtimestamp} />}
    onPress={onPress}
  >
    <StoryButton
      picture={isSaved(item) ? ImageAssets.saveFilledBorder : ImageAssets.saveNews}
      label={`${isSaved(item) ? 'Saved' : 'Save'}: ${wordsOf(item.title)}`}
      onPress={onSavePress}
    />
    <StoryButton
      picture={ImageAssets.shareNews}
      label={`Share: ${wordsOf(item.title)}`}
      onPress={onSharePress}
    />
  </StoryCard>
);

/**
 * The 30 matches the padding of 15 that FrontPage puts on both sides of a story. With a width of
 * 360 the picture is 330 by 200.
 */
const SIZE = { width: width - 30, height: width / 1.8 };

const styles = StyleSheet.create({
  location: {
    ...CommonStyle.fontMedium12,
    color: Colors.Common_Red,
    textTransform: 'uppercase',
  },
});
