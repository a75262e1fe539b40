import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Overlay } from '@/components/Overlay';
import { moderateScale } from '@/components/ScreenSizing';

const STAYS = 5000;

interface BookingRefusalProps {
  message: string;
  onClose: () => void;
}

/** Why no seats were booked. It goes by itself. */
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
