/*
 * Shows a title and below it a strip of chips that scrolls sideways and works as a radio group.
 * The component keeps no choice of its own: a press reports the chip's value through `onChoose`,
 * and the mark moves only when the parent passes that value back as `chosen`.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { useMouseScroll } from '@/components/list/useMouseScroll';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface Chip {
  /**
   * Identifies the choice, while `text` is what the chip shows. The list key also contains the
   * index, so two chips with the value "M" get the keys "0 M" and "1 M".
   */
  value: string;
  text: string;
  /** The colour of a dot before the text. */
  code?: string;
}

interface VariantChipsProps {
  title: string;
  chips: Chip[];
  chosen: string;
  onChoose: (value: string) => void;
}

/** The sizes or colours of a product to choose from. */
export function VariantChips({ title, chips, chosen, onChoose }: VariantChipsProps) {
  const list = useRef<FlatList<Chip>>(null);
  useMouseScroll(list);
  return (
    <View role="radiogroup" aria-label={title} style={styles.group}>
      <Text style={CommonStyle.fontMedium15Grey}>{title}</Text>
      <FlatList
        ref={list}
        data={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyExtractor={({ value }, index) => `${index} ${value}`}
        extraData={chosen}
        renderItem={({ item: { value, text, code }, index }) => {
          // Compared by value, so chips with equal values are marked together. An empty `chosen`
          // marks none as long as no chip has an empty value.
          const isChosen = value === chosen;
          return (
            <PressArea
              role="radio"
              aria-checked={isChosen}
              onPress={() => {
                onChoose(value);
                // A pressed chip is on the screen and so has been measured. `scrollToIndex` needs
                // that, because the list has no `getItemLayout`.
                list.current?.scrollToIndex({ index, animated: true });
              }}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              {code !== undefined && (
                <View style={[styles.dot, { backgroundColor: code || 'transparent' }]} />
              )}
              <Text style={isChosen ? CommonStyle.fontMedium13White : CommonStyle.fontMedium13Grey}>
                {text}
              </Text>
            </PressArea>
          );
        }}
        contentContainerStyle={styles.chips}
        style={styles.strip}
      />
    </View>
  );
}

/**
 * Used twice with opposite signs. With an EDGE of 15 the strip starts 15 to the left of the title,
 * and its padding of 15 brings the first chip back in line with it.
 */
const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  group: { gap: moderateScale(8) },
  // Lets the chips scroll up to the edges of the screen.
  strip: { flexGrow: 0, marginHorizontal: -EDGE },
  chips: { gap: moderateScale(10), paddingHorizontal: EDGE },
  chip: {
    ...inRow(8),
    justifyContent: 'center',
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderColor: Colors.GREYCCCC,
    borderRadius: 22,
    backgroundColor: Colors.Common_White,
  },
  chosen: { borderColor: Colors.Common_Red, backgroundColor: Colors.Common_Red },
  dot: {
    width: 14,
    height: 14,
    borderWidth: 1,
    borderColor: Colors.Common_BLACK_15,
    borderRadius: 7,
  },
});
