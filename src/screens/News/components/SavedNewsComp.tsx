/*
 * Shows a saved story as a row, with the picture beside the texts, the date of saving below and,
 * if the story can be removed, a delete button.
 */
import { Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { width } from '@/components/theme/ScreenSizing';
import type { SavedNewsItem } from '@/core/records/news';

import { updatedAt, wordsOf } from '../texts';
import { StoryButton } from './StoryButton';
import { StoryCard } from './StoryCard';

interface SavedNewsCompProps {
  item: SavedNewsItem;
  onPress: () => void;
  /** Undefined if the server sent no id with which the story can be removed. */
  onDeletePress?: () => void;
}

/**
 * Without onDeletePress the children are undefined, which is the value StoryCard checks for, so it
 * leaves out the container of the buttons. null or false would pass that check and leave an empty
 * container.
 */
export const SavedNewsComp = ({ item, onPress, onDeletePress }: SavedNewsCompProps) => (
  <StoryCard
    isRow
    image={item.file_name}
    size={SIZE}
    heading={<Text style={CommonStyle.fontRegular13Grey7070}>{item.location}</Text>}
    text={item.title}
    foot={`${updatedAt(item.saved_date)}.`}
    onPress={onPress}
  >
    {onDeletePress && (
      <StoryButton
        picture={ImageAssets.deleteRed}
        label={`Remove: ${wordsOf(item.title)}`}
        size={20}
        color={Colors.Common_Red}
        onPress={onDeletePress}
      />
    )}
  </StoryCard>
);

/**
 * With a width of 360 the picture is 90 by 60.
 */
const SIZE = { width: width / 4, height: width / 6 };
