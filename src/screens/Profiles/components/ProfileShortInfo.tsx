/*
 * Draws one row of icon, grey title and value. The caller passes a key instead of a picture, and
 * the compiler accepts just the keys of the icon table.
 */
import { StyleSheet, Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/**
 * A new kind of fact needs nothing more than a new key here, because the `type` prop is derived
 * from this object.
 */
const icons = {
  location: ImageAssets.location,
  joiningdate: ImageAssets.clock,
  gender: ImageAssets.gender,
  relationstatus: ImageAssets.heart,
  search: ImageAssets.search,
};

interface ProfileShortInfoProps {
  type: keyof typeof icons;
  title: string;
  value: string;
}

/** One fact about a member. */
export const ProfileShortInfo = ({ type, title, value }: ProfileShortInfoProps) => (
  <Fact icon={icons[type]} size={20} textStyle={CommonStyle.fontRegular14Grey} style={styles.row}>
    <Text style={CommonStyle.fontRegular14Grey7070}>{title} </Text>
    {value}
  </Fact>
);

const styles = StyleSheet.create({ row: { gap: moderateScale(12) } });
