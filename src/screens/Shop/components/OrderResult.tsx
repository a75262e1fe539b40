import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import type { PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale, width } from '@/components/theme/ScreenSizing';
import { useBackKey } from '@/core/hooks/useBackKey';
import { isOpen, open } from '@/navigation/open';

/** Returns to the shop and closes the screens of the order, so that nobody gets back to a sent form. */
function openShop() {
  if (!isOpen('StoreMain')) open('BottomTabNavigation');
  open('StoreMain');
}

interface OrderResultProps {
  picture: PictureSource;
  heading: string;
  text: string;
  /** The button or link that leads to the shop. The back key does the same. */
  children: (openShop: () => void) => ReactNode;
}

/** A full page that says what became of an order. */
export function OrderResult({ picture, heading, text, children }: OrderResultProps) {
  useBackKey(openShop);
  return (
    <ScreenWrapper>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.news}>
          <Picture source={picture} fit="contain" style={styles.picture} />
          <Text role="heading" style={[CommonStyle.pageHeadingBlack, styles.centred]}>
            {heading}
          </Text>
          <Text style={[CommonStyle.fontRegular14, styles.centred, styles.text]}>{text}</Text>
        </View>
        {children(openShop)}
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.Common_White },
  content: { flexGrow: 1, alignItems: 'center', padding: moderateScale(30) },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(14) },
  picture: { width: width / 2.7, height: width / 2.7 },
  centred: { textAlign: 'center' },
  text: { maxWidth: (width * 2) / 3, lineHeight: textScale(21) },
});
