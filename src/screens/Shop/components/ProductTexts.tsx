import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import type { StoreProductDetail } from '@/core/records/shop';

/** What a product is, and how it comes. */
export const ProductTexts = ({ productdels, specifications_arr: facts }: StoreProductDetail) => (
  <>
    <Section title="Product Details">
      {facts.map(({ key, value }, index) => (
        <Fact key={index} title={`${key}:`}>
          <Text style={styles.text}>{value}</Text>
        </Fact>
      ))}
      {productdels.s_description !== '' && (
        <Fact title="Specifications:">
          <Text style={styles.text}>{productdels.s_description}</Text>
        </Fact>
      )}
      {productdels.description !== '' && (
        <Fact title="Product Description:">
          <ShowMoreLessText
            text={productdels.description}
            maxLength={300}
            textStyle={styles.text}
          />
        </Fact>
      )}
    </Section>
    <Section title="Delivery Info">
      {deliveryPoints.map(({ picture, text }) => (
        <View key={text} style={styles.point}>
          <Icon source={picture} size={35} />
          <Text style={styles.pointText}>
            {text}
            {picture === ImageAssets.storeShippingCharge && ` ${productdels.logistics}`}
          </Text>
        </View>
      ))}
    </Section>
  </>
);

const deliveryPoints = [
  { picture: ImageAssets.storeQuickDelivery, text: 'Quick Delivery' },
  { picture: ImageAssets.storeOriginal, text: '100% Original Products' },
  { picture: ImageAssets.storeReturn, text: '30 days Return' },
  { picture: ImageAssets.storeShippingCharge, text: 'Pay on Delivery' },
];

interface Titled {
  title: string;
  children: ReactNode;
}

const Section = ({ title, children }: Titled) => (
  <View style={styles.section}>
    <Text role="heading" style={CommonStyle.fontMedium18Grey}>
      {title}
    </Text>
    {children}
  </View>
);

const Fact = ({ title, children }: Titled) => (
  <View style={styles.fact}>
    <Text style={CommonStyle.fontMedium14Grey}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { ...CommonStyle.sectionView, gap: moderateScale(14) },
  fact: { gap: moderateScale(3) },
  text: {
    ...CommonStyle.fontRegular14,
    color: Colors.GREY4A4A,
    lineHeight: textScale(21),
  },
  point: inRow(14),
  pointText: { ...CommonStyle.fontRegular14Grey, flex: 1 },
});
