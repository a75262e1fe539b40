/*
 * Draws one cell of a wrapping row: a coloured circle with an icon, and a centred label below it.
 * The cell's width is a percentage of its parent, so the parent must lay its children out in a row
 * and let them wrap.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale, textScale, width } from '@/components/theme/ScreenSizing';

interface QuickLinkProps {
  label: string;
  picture: PictureSource;
  color: string;
  onPress: () => void;
}

/** A link with a coloured icon and its name below. Several links stand side by side. */
export function QuickLink({ label, picture, color, onPress }: QuickLinkProps) {
  // Labels contain a line break for display, which PressArea gets as a space: "Create\nPost"
  // becomes "Create Post". Only the first break is replaced, so a label may have no more than one.
  return (
    <PressArea label={label.replace('\n', ' ')} onPress={onPress} style={styles.link}>
      <View style={[styles.circle, { backgroundColor: color }]}>
        <Icon source={picture} size={24} />
      </View>
      <Text numberOfLines={2} style={[CommonStyle.fontRegular12Grey, styles.label]}>
        {label}
      </Text>
    </PressArea>
  );
}

const CIRCLE = moderateScale(52);
/** If texts are large, only two links fit into a row. */
const COLUMNS = 4 * textBoxScale(60) < width ? 4 : 2;

/**
 * The width follows from COLUMNS, which is worked out once when the module loads. If
 * textBoxScale(60) gives 70 on a screen 360 wide, 280 is less than 360 and each link takes 25%. If
 * it gives 95, 380 doesn't fit and each takes 50%.
 */
const styles = StyleSheet.create({
  link: { width: `${100 / COLUMNS}%`, alignItems: 'center', gap: moderateScale(8) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
  },
  label: { textAlign: 'center', lineHeight: textScale(16) },
});
