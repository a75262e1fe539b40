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
export const SelectedItemsView = ({ chosen, onRemove }: SelectedItemsViewProps) => (
  <View style={styles.strip}>
    {chosen.length === 0 ? (
      <Text style={CommonStyle.fontRegular13Grey}>Choose as many as you like.</Text>
    ) : (
      <>
        <Text role="heading" style={CommonStyle.fontMedium14Grey}>
          Selected
        </Text>
        <View style={styles.tags}>
          {chosen.map((choice) => (
            <Tag key={choice.id} name={choice.name} onPress={() => onRemove(choice)} />
          ))}
        </View>
      </>
    )}
  </View>
);

interface TagProps {
  name: string;
  onPress: () => void;
}

const Tag = ({ name, onPress }: TagProps) => (
  <PressArea label={`Remove ${name}`} onPress={onPress} style={styles.tag}>
    <Text style={[CommonStyle.fontRegular13White, styles.name]}>{name}</Text>
    <View style={styles.circle}>
      <Icon source={ImageAssets.cross} size={8} color={Colors.Common_Red} />
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  // The first one that is chosen finds its place here, and the options below stay where they are.
  strip: {
    minHeight: 90,
    justifyContent: 'center',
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
