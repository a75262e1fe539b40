import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

const STAYS = 5000;

interface BookingRefusalProps {
  message: string;
  onClose: () => void;
}

/** Shows why no seats were booked. It closes by itself. */
export function BookingRefusal({ message, onClose }: BookingRefusalProps) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const timer = setTimeout(() => close(), STAYS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Overlay onClose={onClose} label="Booking">
      <View role="alert" style={styles.box}>
        <Text style={styles.text}>{message}</Text>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: moderateScale(30),
    padding: moderateScale(26),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.Common_White,
  },
  text: { ...CommonStyle.fontRegular16Grey, textAlign: 'center' },
});
