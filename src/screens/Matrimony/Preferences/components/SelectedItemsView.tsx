import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { Choice } from '../lists';

interface SelectedItemsViewProps {
  chosen: Choice[];
  onRemove: (choice: Choice) => void;
}

/** What is chosen, in the order chosen; a tap takes it away again. */
export const SelectedItemsView = ({ chosen, onRemove }: SelectedItemsViewProps) =>
  chosen.length > 0 && (
    <View style={styles.strip}>
      <Text role="heading" style={CommonStyle.fontMedium14Grey}>
        Selected
      </Text>
      <View style={styles.tags}>
        {chosen.map((choice) => (
          <PressArea
            key={choice.id}
            label={`Remove ${choice.name}`}
            onPress={() => onRemove(choice)}
            style={styles.tag}
          >
            <Text style={[CommonStyle.fontRegular13White, styles.name]}>{choice.name}</Text>
            <View style={styles.circle}>
              <Icon source={ImageAssets.cross} size={8} color={Colors.Common_Red} />
            </View>
          </PressArea>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  strip: {
    gap: moderateScale(10),
    paddingVertical: moderateScale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: {
    ...inRow(8),
    maxWidth: '100%',
    minHeight: 36,
    paddingLeft: moderateScale(14),
    paddingRight: moderateScale(8),
    paddingVertical: moderateScale(4),
    borderRadius: 18,
    backgroundColor: Colors.Common_Red,
  },
  name: { flexShrink: 1 },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.Common_White,
  },
});
