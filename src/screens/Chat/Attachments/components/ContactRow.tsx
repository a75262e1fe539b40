/*
 * Shows one contact as an avatar with the name and the first phone number beside it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { DeviceContact } from '@/platform/system/contacts';

/**
 * The first number is read without a check, so a contact must have at least one before it gets
 * here. Further numbers aren't shown.
 */
export const ContactRow = ({ contact: { name, phoneNumbers } }: { contact: DeviceContact }) => (
  <View style={styles.contact}>
    <Avatar source="" size={40} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{name}</Text>
      <Text style={CommonStyle.fontRegular12}>{phoneNumbers[0].number}</Text>
    </View>
  </View>
);

/**
 * The texts may shrink, so a long name wraps within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  contact: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  texts: { flexShrink: 1, gap: 2 },
});
