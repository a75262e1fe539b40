import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale, width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { isOpen, open } from '@/navigation/open';

const SHOWN_FOR = 1000;

/** Opens the home of the NGOs. The form is closed too, so that going back can't lead to it. */
function openHome() {
  if (!isOpen('NgoMain')) open('BottomTabNavigation');
  open('NgoMain');
}

/** Tells the member that an NGO was registered. After a moment the home of the NGOs opens. */
export function NgoFormSuccess() {
  useBackKey(openHome);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(openHome, SHOWN_FOR);
      return () => clearTimeout(timer);
    }, []),
  );
  return (
    <View style={styles.page}>
      <Picture source={ImageAssets.successIcon} fit="contain" style={styles.picture} />
      <LiveText role="alert" style={styles.text}>
        {'Your NGO has been successfully \n submitted for approval.'}
      </LiveText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(24),
    padding: moderateScale(24),
    backgroundColor: Colors.Common_White,
  },
  picture: { width: width / 1.8, height: width / 1.8 },
  text: { ...CommonStyle.fontMedium18Grey, lineHeight: textScale(27), textAlign: 'center' },
});
