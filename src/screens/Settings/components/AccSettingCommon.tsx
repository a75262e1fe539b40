import { StyleSheet, Text, View } from 'react-native';

import { Glyph } from '@/components/picture/Glyph';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { SIDE } from './SettingsPage';

interface AccSettingCommonProps {
  title: string;
  description: string;
  /** The colour of the description. */
  color?: 'Red';
  /** Adds an arrow, for a row that opens another screen. */
  arrow?: boolean;
  onPress: () => void;
}

/** A row of a settings page, with a description or the chosen value. */
export const AccSettingCommon = ({
  title,
  description,
  color,
  arrow = true,
  onPress,
}: AccSettingCommonProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text style={CommonStyle.fontRegular14Grey}>{title}</Text>
      <Text style={[CommonStyle.fontRegular13Grey7070, color === 'Red' && styles.red]}>
        {description}
      </Text>
    </View>
    {arrow && <Glyph name="chevronRight" size={moderateScale(11)} color={Colors.GREY9898} />}
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    marginHorizontal: SIDE,
    paddingVertical: moderateScale(14),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  red: { color: Colors.Common_Red },
});
