/*
 * Draws one choice as a radio button that keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface AnswerOptionProps {
  text: string;
  /**
   * Decides the checked state for screen readers, the red border, the green ring and the tick
   * together.
   */
  chosen: boolean;
  /**
   * A press changes nothing here by itself. The parent has to pass a new chosen value, and clear
   * it on the other options.
   */
  onPress: () => void;
}

/** One of the possible answers to a question. */
export const AnswerOption = ({ text, chosen, onPress }: AnswerOptionProps) => (
  <PressArea
    role="radio"
    aria-checked={chosen}
    onPress={onPress}
    style={[styles.row, chosen && styles.chosen]}
  >
    <View style={[styles.ring, chosen && styles.chosenRing]}>
      {chosen && <Icon source={ImageAssets.greenTick} size={12} />}
    </View>
    <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>{text}</Text>
  </PressArea>
);

/**
 * The chosen styles change only colours, so the row keeps its size when it is picked. With
 * minWidth 0 a long text can shrink and wrap.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    minHeight: moderateScale(52),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    borderWidth: 1,
    borderColor: Colors.GREYCCCC,
    borderRadius: moderateScale(10),
  },
  chosen: { borderColor: Colors.Common_Red },
  ring: {
    width: moderateScale(22),
    height: moderateScale(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.GREYCCCC,
    borderRadius: moderateScale(11),
  },
  chosenRing: { borderColor: Colors.GREEN },
  text: { flex: 1, minWidth: 0 },
});
