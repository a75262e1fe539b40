import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';

import { chosenText } from '../variants';

interface ItemSummaryProps {
  /** The address of the picture, or its path on the server. */
  picture: string;
  name: string;
  description?: string;
  size?: string;
  /** Draws the picture larger. */
  large?: boolean;
  /** Opens the product. */
  onOpen?: () => void;
  /** Shown below the texts. */
  children?: ReactNode;
}

/** A product in the cart or in an order: its picture, name, description and size. */
export function ItemSummary({
  picture,
  name,
  description,
  size,
  large,
  onOpen,
  children,
}: ItemSummaryProps) {
  const side = large ? width / 3.8 : width / 5;
  const image = (
    <Picture
      source={picture}
      fit="contain"
      style={[styles.picture, { width: side, height: side }]}
    />
  );
  return (
    <View style={styles.row}>
      {onOpen ? (
        <PressArea quiet label={`Show ${name}`} onPress={onOpen}>
          {image}
        </PressArea>
      ) : (
        image
      )}
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(2)} style={styles.name}>
          {name}
        </Text>
        {!!description && (
          <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular12}>
            {description}
          </Text>
        )}
        {!!chosenText(size) && <Text style={CommonStyle.fontRegular12}>Size: {size}</Text>}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12) },
  picture: { borderRadius: moderateScale(10) },
  texts: { flex: 1, gap: moderateScale(4) },
  name: { ...CommonStyle.fontMedium14Grey, textTransform: 'capitalize' },
});
