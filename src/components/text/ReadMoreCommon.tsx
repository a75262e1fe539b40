import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';

import { actuatedNormalize } from '@/core/text/AppUtils';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';

interface ReadMoreCommonProps {
  description?: string;
  /** Lines that show until the person asks for the rest. */
  totalLine?: number;
}

const SIZE = actuatedNormalize(13);
const LINE = Math.round(SIZE * 1.45);
/** How many letters fit into a line, depending on how wide they are. */
const LETTERS = { most: 70, least: 25 };

const linesOf = (text: string, lettersInLine: number) =>
  text.split('\n').reduce((sum, { length }) => sum + Math.max(1, length / lettersInLine), 0);

/** A text of which the first lines show, with a way to the rest. */
export function ReadMoreCommon({ description = '', totalLine = 3 }: ReadMoreCommonProps) {
  /** The text that was found to be too long when it was drawn; an author may change it later. */
  const [measuredLong, setMeasuredLong] = useState<string>();
  const [expanded, setExpanded] = useState(false);
  const isLong = measuredLong === description || linesOf(description, LETTERS.most) > totalLine;
  // Measuring costs time while the list scrolls: only texts that may or may not fit need it.
  const isUnsure = !isLong && linesOf(description, LETTERS.least) > totalLine;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > (totalLine + 0.5) * LINE) setMeasuredLong(description);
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
