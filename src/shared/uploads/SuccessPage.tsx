import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { isOpen, open } from '@/navigation/open';

const SHOWN_FOR = 500;

interface SuccessPageProps {
  title: string;
  text: string;
  /** The screen that opens after a moment. */
  next: 'WatchMain' | 'TalentMain';
}

/** Confirms that something was uploaded. After a moment, the next screen opens. */
export function SuccessPage({ title, text, next }: SuccessPageProps) {
  const goOn = useCallback(() => {
    // If the form was opened from another area, `next` isn't open. Then going to the home tabs closes the
    // form.
    if (!isOpen(next)) open('BottomTabNavigation');
    open(next);
  }, [next]);
  useBackKey(goOn);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(goOn, SHOWN_FOR);
      return () => clearTimeout(timer);
    }, [goOn]),
  );
  return (
    <View style={styles.page}>
      <Picture source={ImageAssets.success} fit="contain" style={styles.picture} />
      <LiveText role="alert" style={[CommonStyle.fontMedium18White, styles.text]}>
        {title}
      </LiveText>
      <Text style={[CommonStyle.fontRegular14, styles.text, styles.detail]}>{text}</Text>
    </View>
  );
}

const PICTURE = width / 1.8;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(10),
    padding: moderateScale(24),
    backgroundColor: Colors.Common_BLACK,
  },
  picture: { width: PICTURE, height: PICTURE },
  text: { textAlign: 'center' },
  detail: { color: Colors.PlaceHolderGrey },
});
