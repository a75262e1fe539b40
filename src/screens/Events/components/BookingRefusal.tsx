/*
 * Shows a message in an overlay and asks the parent to close it, either after a fixed time or when
 * the overlay is closed earlier. Both ways call the same onClose; the component doesn't hide
 * itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/**
 * In milliseconds, counted from the moment the message is mounted.
 */
const STAYS = 5000;

interface BookingRefusalProps {
  message: string;
  onClose: () => void;
}

/** Shows why no seats were booked. It closes by itself. */
export function BookingRefusal({ message, onClose }: BookingRefusalProps) {
  // Lets the timer call the newest onClose without depending on it. As a dependency, a new
  // function from the parent would start the five seconds again.
  const close = useEffectEvent(onClose);
  // Clearing the timer keeps onClose from being called once the message is gone.
  useEffect(() => {
    const timer = setTimeout(() => close(), STAYS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Overlay onClose={onClose} label="Booking">
      <View style={styles.box}>
        <LiveText role="alert" style={styles.text}>
          {message}
        </LiveText>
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
