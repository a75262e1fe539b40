/*
 * Shows one product, lets the member pick a size and colour, and puts the result in the cart. The
 * outer screen owns everything that talks to the shop: loading, sharing, the wishlist and the cart
 * request. Once the detail has arrived, the inner component owns the choice and derives price
 * block, chips, faults and button from it on each render through variantOf. A press on the button
 * goes back up as a variant only when variantOf reports no fault; otherwise the page scrolls back
 * to the choices.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { MoreLikeThis } from '@/components/list/MoreLikeThis';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useShareLink } from '@/core/hooks/useShareLink';
import type { StoreProduct, StoreProductDetail } from '@/core/records/shop';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { CartButton } from './components/CartButton';
import { ImagesSlider } from './components/ImagesSlider';
import { ProductTexts } from './components/ProductTexts';
import { VariantChips } from './components/VariantChips';
import { cardOf, openProduct } from './products';
import { useInSight } from './useInSight';
import { useProduct } from './useProduct';
import { type Choice, NOTHING, variantOf } from './variants';

/** A product with its pictures, price, sizes and colours. */
export function ProductDetail({ route }: ScreenProps<'ProductDetail'>) {
  const { detail, failed, reload, adding, addToCart, wishing, turnWish } = useProduct(route.params);
  const { busy: sharing, shareLink } = useShareLink();
  // Undefined until the detail has loaded, so the values derived from it below need their own
  // fallbacks.
  const product = detail?.productdels;
  // The status is compared as the text '1'; a product that has not loaded yet counts as not
  // wished.
  const isWished = product?.wishlist_status === '1';
  // The price id that the caller passed wins over the one in the loaded product, so a shared link
  // points to the same offer that was opened.
  const pp_id = route.params.productPriceId ?? product?.pp_id ?? '';

  // Stays undefined while there is no product, so the header has no icons then, and the handlers
  // can use the product without checking it again.
  const actions = product && (
    <>
      <HeaderIcon
        picture={ImageAssets.quizShare}
        label="Share this product"
        onPress={() => void shareLink({ type: 'store', id: product.id, pp_id })}
      />
      <HeaderIcon
        picture={isWished ? ImageAssets.heart : ImageAssets.favouriteIcon}
        label={isWished ? 'Remove from wishlist' : 'Add to wishlist'}
        busy={wishing}
        onPress={() => void turnWish(product)}
      />
    </>
  );
  // Adding and sharing make the whole page busy, while a wishlist change marks only its own icon.
  return (
    <Page title="Product Detail's" actions={actions} busy={adding || sharing}>
      <Loaded
        value={detail}
        failed={failed}
        failedText="This product could not be loaded."
        onRetry={reload}
      >
        {(shown) => (
          <Product detail={shown} onAdd={(variant) => void addToCart(shown.productdels, variant)} />
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The variant handed to onAdd is the one that variantOf worked out, not the raw choice of the
 * chips.
 */
interface ProductProps {
  detail: StoreProductDetail;
  onAdd: (variant: Choice) => void;
}

function Product({ detail, onAdd }: ProductProps) {
  const { productdels: product, similar_products: similar } = detail;
  const [choice, setChoice] = useState(NOTHING);
  // Worked out anew from the choice on each render, so nothing here can lag behind the chips. The
  // rest object carries sizes, colors and soldOut on to Variants.
  const { fault, variant, isInCart, ...offer } = variantOf(detail, choice);
  // The page props belong on the ScrollView and the part props on the button inside it. Both are
  // needed for isInSight, which decides whether the floating copy is shown.
  const { isInSight, page, part } = useInSight();
  const scroll = useRef<ScrollViewInstance>(null);
  // A ref and not state, because the position is read only when a press fails and a new layout
  // need not cause a render. Until the first layout it is 0, the top of the page.
  const offerTop = useRef(0);

  function add() {
    if (!fault) return onAdd(variant);
    showToast(fault);
    // The choices may be under the floating button, or scrolled away.
    scroll.current?.scrollTo({ y: offerTop.current });
  }
  // Both copies of the button get this same object, so they can't differ in title or action. Once
  // the variant is in the cart, a press opens the cart and skips the fault check in add.
  const button = isInCart
    ? { title: 'Go to Cart', onPress: () => open('Cart') }
    : { title: 'Add to Cart', onPress: add };

  // The measured section must stay a direct child of the ScrollView, because its layout y counts
  // from its parent and is used as a scroll offset: with only a 300 point slider above it, y is
  // 300. Another size clears the colour, since the old one belonged to the former size: from M and
  // red, pressing L gives L and no colour, while pressing M again keeps red.
  return (
    <>
      <ScrollView ref={scroll} {...page}>
        <ImagesSlider data={product.images} />
        <View
          onLayout={({ nativeEvent }) => (offerTop.current = nativeEvent.layout.y)}
          style={styles.section}
        >
          <Text role="heading" style={styles.name}>
            {product.product_name}
          </Text>
          <Text style={CommonStyle.fontMedium22}>
            Rs. {product.sale_price}
            {product.mrp !== product.sale_price && (
              <Text style={styles.before}>
                {'  '}
                <Text style={styles.struck}>Rs. {product.mrp}</Text>
              </Text>
            )}
          </Text>
          <Text style={styles.taxes}>Inclusive all taxes</Text>
          <Variants
            {...offer}
            choice={choice}
            onSize={(size) => size !== choice.size && setChoice({ size, color: '' })}
            onColor={(color) => setChoice({ ...choice, color })}
          />
        </View>
        <ProductTexts {...detail} />
        <CartButton {...part} {...button} />
        {similar.length > 0 && <Similar products={similar} />}
      </ScrollView>
      {!isInSight && <CartButton {...button} floats />}
    </>
  );
}

/**
 * Takes its types from the result of variantOf, so a change there shows up here as a type error.
 */
interface VariantsProps extends Pick<ReturnType<typeof variantOf>, 'sizes' | 'colors' | 'soldOut'> {
  choice: Choice;
  onSize: (size: string) => void;
  onColor: (color: string) => void;
}

/**
 * Each group appears only if there is something to choose. A chip shows its colour in capitals but
 * reports the value as it came: 'red' reads RED, and onColor gets 'red'.
 */
const Variants = ({ sizes, colors, soldOut, choice, onSize, onColor }: VariantsProps) => (
  <>
    {sizes && (
      <VariantChips
        title="Size"
        chips={sizes.map(({ size }) => ({ value: size, text: size }))}
        chosen={choice.size}
        onChoose={onSize}
      />
    )}
    {colors.length > 0 && (
      <VariantChips
        title="Available Colors"
        chips={colors.map(({ color, code }) => ({
          value: color,
          text: color.toUpperCase(),
          code,
        }))}
        chosen={choice.color}
        onChoose={onColor}
      />
    )}
    {soldOut !== null && (
      <LiveText role="alert" style={styles.soldOut}>
        {soldOut}
      </LiveText>
    )}
  </>
);

/**
 * Product renders this only for a list with entries, so the title never stands above an empty
 * strip. The ids serve as list keys and must differ within the strip.
 */
const Similar = ({ products }: { products: StoreProduct[] }) => (
  <View style={styles.similar}>
    <SectionTitle title="More like this" />
    <CommonFlatlist
      data={products}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <MoreLikeThis {...cardOf(item)} onPress={() => openProduct(item)} />
      )}
    />
  </View>
);

/**
 * The line-through sits on the inner text alone, so the two spaces before the old price are not
 * struck.
 */
const styles = StyleSheet.create({
  section: { ...CommonStyle.sectionView, gap: moderateScale(12) },
  name: { ...CommonStyle.fontMedium20Grey, textTransform: 'capitalize' },
  before: { ...CommonStyle.fontRegular15, color: Colors.PhotoBorderColor },
  struck: { textDecorationLine: 'line-through' },
  taxes: { ...CommonStyle.fontRegular13, color: Colors.GREEN_TEXT },
  soldOut: { ...CommonStyle.fontMedium13, color: Colors.Common_Red },
  similar: { paddingBottom: moderateScale(30) },
});
