import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { DeliveryAddress } from '@/core/records/shop';

import { addressText, placeName } from '../addresses';
import { TextLink } from './TextLink';

interface DeliverToProps {
  address: DeliveryAddress;
  /** Opens the list of addresses. */
  onChange?: () => void;
  /** Makes the address pale, because a newer one may still be loading. */
  isOld?: boolean;
}

/** The delivery address of an order. */
export const DeliverTo = ({ address, onChange, isOld = false }: DeliverToProps) => (
  <View aria-busy={isOld} style={[styles.box, isOld && styles.old]}>
    <View style={styles.head}>
      <Fact
        icon={ImageAssets.location}
        color={Colors.Common_Red}
        textStyle={CommonStyle.fontMedium15Grey}
        style={styles.name}
      >
        Deliver to {address.name} ({placeName(address)})
      </Fact>
      {onChange && <TextLink title="Change" onPress={onChange} />}
    </View>
    <Text style={styles.text}>{addressText(address)}</Text>
    {!!address.mobile && <Text style={styles.text}>Phone no: {address.mobile}</Text>}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: moderateScale(4),
    padding: moderateScale(14),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(12),
  },
  old: { opacity: 0.4 },
  // The touch area of the button reaches over the text below.
  head: { ...CommonStyle.rowSpaceBtwCenter, zIndex: 1, gap: moderateScale(10) },
  name: { flex: 1 },
  text: { ...CommonStyle.fontRegular14, color: Colors.GREY4A4A },
});
