/*
 * Lays out the texts of a product page in two headed sections. The first shows the facts in the
 * order received, then the specifications and the description, each left out if its text is empty.
 * The second lists four delivery points, of which only the last depends on the product. The small
 * components below the main one share the look of sections, titled texts and points.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import type { StoreProductDetail } from '@/core/records/shop';

/** The description of a product, and how it is delivered. */
export const ProductTexts = ({ productdels, specifications_arr: facts }: StoreProductDetail) => (
  <>
    <Part title="Product Details">
      {facts.map(({ key, value }, index) => (
        <TitledText key={index} title={`${key}:`}>
          <Text style={styles.text}>{value}</Text>
        </TitledText>
      ))}
      {productdels.s_description !== '' && (
        <TitledText title="Specifications:">
          <Text style={styles.text}>{productdels.s_description}</Text>
        </TitledText>
      )}
      {productdels.description !== '' && (
        <TitledText title="Product Description:">
          <ShowMoreLessText
            text={productdels.description}
            maxLength={300}
            textStyle={styles.text}
          />
        </TitledText>
      )}
    </Part>
    <Part title="Delivery Info">
      <DeliveryPoint picture={ImageAssets.storeQuickDelivery} text="Quick Delivery" />
      <DeliveryPoint picture={ImageAssets.storeOriginal} text="100% Original Products" />
      <DeliveryPoint picture={ImageAssets.storeReturn} text="30 days Return" />
      <DeliveryPoint
        picture={ImageAssets.storeShippingCharge}
        text={`Pay on Delivery ${productdels.logistics}`}
      />
    </Part>
  </>
);

interface TitledProps {
  title: string;
  children: ReactNode;
}

/**
 * The heading is drawn even if there are no children to show, as for a product without facts and
 * texts. Its role lets screen readers announce it as a heading.
 */
const Part = ({ title, children }: TitledProps) => (
  <View style={styles.part}>
    <Text role="heading" style={CommonStyle.fontMedium18Grey}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * A title directly above its text. It has no heading role, so only the titles of the sections
 * count as headings.
 */
const TitledText = ({ title, children }: TitledProps) => (
  <View style={styles.titled}>
    <Text style={CommonStyle.fontMedium14Grey}>{title}</Text>
    {children}
  </View>
);

/**
 * The text takes the width that the icon leaves, so that a long one, such as the one with
 * `logistics`, wraps instead of running out of the row.
 */
const DeliveryPoint = ({ picture, text }: { picture: PictureSource; text: string }) => (
  <View style={styles.point}>
    <Icon source={picture} size={35} />
    <Text style={styles.pointText}>{text}</Text>
  </View>
);

/**
 * The gaps show what belongs together: 14 between the blocks of a section, but 3 between a title
 * and its text. `text` is shared by the facts, the specifications and the shortened description,
 * so a change to it affects all three.
 */
const styles = StyleSheet.create({
  part: { ...CommonStyle.sectionView, gap: moderateScale(14) },
  titled: { gap: moderateScale(3) },
  text: {
    ...CommonStyle.fontRegular14,
    color: Colors.GREY4A4A,
    lineHeight: textScale(21),
  },
  point: inRow(14),
  pointText: { ...CommonStyle.fontRegular14Grey, flex: 1 },
});
