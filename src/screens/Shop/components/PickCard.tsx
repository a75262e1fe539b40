import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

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
      <View style={[styles.mark, chosen && styles.marked]}>
        {chosen && <Icon source={ImageAssets.greenTick} size={12} color={Colors.Common_White} />}
      </View>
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
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Colors.GREYDEDE,
  },
  marked: { backgroundColor: Colors.Common_Red },
});
