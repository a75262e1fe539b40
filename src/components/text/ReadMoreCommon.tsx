import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';

import { actuatedNormalize } from '@/core/text/AppUtils';
import { textSize, textZoom } from '@/platform/screen/window';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';

interface ReadMoreCommonProps {
  description?: string;
  /** How many lines are shown at first. */
  totalLine?: number;
}

const SIZE = actuatedNormalize(13);
const LINE = Math.round(SIZE * 1.45);
/** The height of a line on the screen. A phone enlarges what it is given. */
const SHOWN_LINE = (LINE * textSize) / textZoom;
/** The largest and the smallest number of letters in a line. It depends on how wide the letters are. */
const LETTERS = { most: 70, least: 25 };

const linesOf = (text: string, lettersInLine: number) =>
  text.split('\n').reduce((sum, { length }) => sum + Math.max(1, length / lettersInLine), 0);

/** Shows the first lines of a text, with a button that shows the rest. */
export function ReadMoreCommon({ description = '', totalLine = 3 }: ReadMoreCommonProps) {
  /** The text that was measured and is too long. It is compared with the present one, which can change. */
  const [measuredLong, setMeasuredLong] = useState<string>();
  const [expanded, setExpanded] = useState(false);
  const isLong = measuredLong === description || linesOf(description, LETTERS.most) > totalLine;
  // Measuring is slow in a scrolling list, so it is done only if the number of letters doesn't decide.
  const isUnsure = !isLong && linesOf(description, LETTERS.least) > totalLine;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > (totalLine + 0.5) * SHOWN_LINE) setMeasuredLong(description);
  };

  return (
    <View>
      <Text
        numberOfLines={isLong && !expanded ? totalLine : undefined}
        onLayout={isUnsure ? measure : undefined}
        style={styles.text}
      >
        {description}
      </Text>
      {isLong && (
        <PressArea
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Text style={styles.toggleText}>{expanded ? 'Show less' : 'Read More'}</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: 'RobotoRegular', fontSize: SIZE, lineHeight: LINE, color: Colors.SeeMore },
  toggle: { alignSelf: 'flex-start', marginVertical: 5 },
  toggleText: { fontFamily: 'RobotoMedium', fontSize: SIZE, color: Colors.SeeMore },
});
