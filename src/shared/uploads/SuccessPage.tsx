import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { isOpen, open } from '@/navigation/open';

const SHOWN_FOR = 500;

interface SuccessPageProps {
  title: string;
  text: string;
  /** The screen that follows by itself. */
  next: 'WatchMain' | 'TalentMain';
}

/** Confirms for a moment that something was sent in. */
export function SuccessPage({ title, text, next }: SuccessPageProps) {
  const goOn = useCallback(() => {
    // A form that was opened from elsewhere doesn't lie on this screen. Going home closes it too.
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
    <View role="alert" style={styles.page}>
      <Picture source={ImageAssets.success} fit="contain" style={styles.picture} />
      <Text style={[CommonStyle.fontMedium18White, styles.text]}>{title}</Text>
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
