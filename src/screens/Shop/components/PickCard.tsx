import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { RoundTick } from './RoundTick';

interface PickCardProps {
  chosen: boolean;
  onPick: () => void;
  children: ReactNode;
  /** Further buttons, beside the area that picks the card. */
  actions?: ReactNode;
}

/** A card that works as a radio button. It belongs in a view with the role "radiogroup". */
export const PickCard = ({ chosen, onPick, children, actions }: PickCardProps) => (
  <View style={[styles.card, chosen && styles.chosen]}>
    <PressArea role="radio" aria-checked={chosen} onPress={onPick} style={styles.area}>
      <RoundTick ticked={chosen} color={Colors.Common_Red} />
      {children}
    </PressArea>
    {actions}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.GREYCCCC,
    borderRadius: moderateScale(12),
  },
  chosen: { borderColor: Colors.Common_Red },
  area: { ...inRow(12), flex: 1, minHeight: 48, padding: moderateScale(12) },
});
