/*
 * Shows the chosen options as tags with a count above them. The list belongs to the caller: a
 * press only reports the choice through onRemove, and the tag disappears once a shorter list is
 * passed in. The one thing remembered here is the last content height, which tells an added row
 * from a removed one.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';

import type { Choice } from '../lists';

interface SelectedItemsViewProps {
  /**
   * The ids have to be distinct, since they are the keys of the tags.
   */
  chosen: Choice[];
  onRemove: (choice: Choice) => void;
}

/**
 * The chosen options, oldest first. Pressing one removes it. The box has a fixed height, so that the options
 * below it don't move, and scrolls to the latest choice.
 */
export function SelectedItemsView({ chosen, onRemove }: SelectedItemsViewProps) {
  const tags = useRef<ScrollViewInstance>(null);
  // A ref, because a new height needs no new render. It starts at 0, so the first layout counts as
  // growth and scrolls to the end.
  const height = useRef(0);
  // Scrolls only when the content grows, so removing a tag doesn't jump to the end. The height is
  // recorded after shrinking too: if it goes from 136 to 90 and back to 136, the second growth is
  // noticed only because 90 was stored.
  const showLatest = (_width: number, next: number) => {
    if (next > height.current) tags.current?.scrollToEnd({ animated: false });
    height.current = next;
  };
  return (
    <View style={styles.strip}>
      <View style={styles.head}>
        <Text role="heading" style={CommonStyle.fontMedium14Grey}>
          Selected
        </Text>
        {chosen.length > 0 && <Text style={CommonStyle.fontRegular13Grey}>{chosen.length}</Text>}
      </View>
      <ScrollView
        ref={tags}
        nestedScrollEnabled
        onContentSizeChange={showLatest}
        style={styles.room}
        contentContainerStyle={styles.tags}
      >
        {chosen.length === 0 && (
          <Text style={CommonStyle.fontRegular13Grey}>Choose as many as you like.</Text>
        )}
        {chosen.map((choice) => (
          <Tag key={choice.id} name={choice.name} onPress={() => onRemove(choice)} />
        ))}
      </ScrollView>
    </View>
  );
}

interface TagProps {
  name: string;
  onPress: () => void;
}

const Tag = ({ name, onPress }: TagProps) => (
  <PressArea once label={`Remove ${name}`} onPress={onPress} style={styles.tag}>
    <Text style={[CommonStyle.fontRegular13White, styles.name]}>{name}</Text>
    <View style={styles.circle}>
      <Icon source={ImageAssets.cross} size={8} color={Colors.Common_Red} />
    </View>
  </PressArea>
);

/**
 * With tags of 36 the box is 2 * 36 + 10 + 2 * 4 = 90 high, which is two rows. Both the box and
 * the tags use these constants, so they have to change together.
 */
const TAG = Math.max(36, textBoxScale(20));
const GAP = 10;
/** How far the touch area of a tag reaches beyond its edge. */
const EDGE = 4;

const styles = StyleSheet.create({
  strip: {
    gap: moderateScale(4),
    paddingTop: moderateScale(12),
    paddingBottom: moderateScale(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  head: inRow(8),
  room: { height: 2 * TAG + GAP + 2 * EDGE },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingVertical: EDGE },
  tag: {
    ...inRow(8),
    maxWidth: '100%',
    minHeight: TAG,
    paddingLeft: moderateScale(14),
    paddingRight: moderateScale(8),
    paddingVertical: moderateScale(4),
    borderRadius: TAG / 2,
    backgroundColor: Colors.Common_Red,
  },
  name: { flexShrink: 1 },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.Common_White,
  },
});
