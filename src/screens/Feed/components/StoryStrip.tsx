/*
 * Shows the member's picture with a plus badge as a button for adding a story. Both the action and
 * the busy flag come from `useAddStory`; while the flag is set, a progress bar stands beside the
 * button. The picture may be undefined and is passed to the avatar as it is.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar';
import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { ProgressBar } from '@/components/ProgressBar';
import { moderateScale } from '@/components/ScreenSizing';
import { useAddStory } from '@/shared/stories/useAddStory';

/** The stories above the feed, beginning with the way to an own one. */
export function StoryStrip({ picture }: { picture: string | undefined }) {
  const { busy, addStory } = useAddStory();
  return (
    <View style={styles.strip}>
      <PressArea onPress={() => void addStory()} style={styles.story}>
        <View>
          <Avatar source={picture} size={56} />
          <View style={styles.badge}>
            <Text style={styles.plus}>+</Text>
          </View>
        </View>
        <Text style={CommonStyle.fontRegular11}>Add story</Text>
      </PressArea>
      {busy && <ProgressBar />}
    </View>
  );
}

/**
 * The badge hangs over the avatar's lower right corner by 2. Its border takes 2 of the 20 on each
 * side, which leaves 16 inside, just enough for the plus with its line height of 15.
 */
const BADGE = 20;

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingHorizontal: moderateScale(15) },
  story: { alignItems: 'center', gap: moderateScale(5) },
  badge: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.Common_White,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.Common_Red,
  },
  plus: {
    fontFamily: 'RobotoMedium',
    fontSize: 13,
    lineHeight: 15,
    color: Colors.Common_White,
  },
});
