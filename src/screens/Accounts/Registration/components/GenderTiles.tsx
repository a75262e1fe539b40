/*
 * Offers the genders as a group of radio buttons, drawn from one table. The choice belongs to the
 * parent: a press reports the code, and the tile is marked once that code comes back as the chosen
 * one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { RegistrationForm } from '../rules';

/**
 * The codes are the values kept in the form. Being constant, they have the literal types '1', '2'
 * and '3', which is why a code can be passed to onChoose without a cast.
 */
const GENDERS = [
  { code: '1', name: 'Male', icon: Pictures.male },
  { code: '2', name: 'Female', icon: Pictures.female },
  { code: '3', name: 'Other', icon: undefined },
] as const;

interface GenderTilesProps {
  /**
   * May be '', which matches no code, so no tile is marked at first.
   */
  chosen: RegistrationForm['gender'];
  /**
   * Also called when the chosen tile is pressed again. There is no way here to take a choice back.
   */
  onChoose: (gender: RegistrationForm['gender']) => void;
}

export function GenderTiles({ chosen, onChoose }: GenderTilesProps) {
  return (
    <View role="radiogroup" aria-label="Gender" style={styles.row}>
      {GENDERS.map(({ code, name, icon }) => (
        <PressArea
          key={code}
          role="radio"
          aria-checked={code === chosen}
          onPress={() => onChoose(code)}
          style={[styles.tile, code === chosen && styles.chosen]}
        >
          {icon !== undefined && <Icon source={icon} size={18} />}
          <Text style={CommonStyle.fontRegular14White}>{name}</Text>
        </PressArea>
      ))}
    </View>
  );
}

/**
 * Every tile has a border, and choosing one changes just its colour, so the tiles don't shift.
 * They grow to fill the row and wrap when they don't fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10) },
  tile: {
    flexGrow: 1,
    minWidth: '30%',
    paddingHorizontal: moderateScale(6),
    minHeight: moderateScale(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    borderWidth: 1.5,
    borderColor: Colors.White_Opacity_10,
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Field_Ground,
  },
  chosen: { borderColor: Colors.Common_White },
});
