/*
 * Shows the shop's banner and up to four strips of products under a header with links to wishlist,
 * search and cart. The dashboard comes through useStored, and the same reload serves both the pull
 * gesture and the retry button. Each strip pairs one section of the reply with a card function
 * that decides how its products look. A press on a card opens the product, and the link in a
 * strip's title opens the whole section.
 */
import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { MoreLikeThis } from '@/components/list/MoreLikeThis';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { BehindMenu } from '@/components/overlay/BehindMenu';
import { FLOATING_BUTTON, FloatingMenu } from '@/components/overlay/FloatingMenu';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { StoreProduct, StoreSection } from '@/core/records/shop';
import { open } from '@/navigation/open';

import { SpritiualArticalComp } from './components/SpritiualArticalComp';
import { getStoreDashboard } from './data';
import { cardOf, openProduct, shopPicture } from './products';

/** The shop's front page. */
export function StoreMain() {
  const { value, failed, refreshing, reload } = useStored(getStoreDashboard);
  // Shared by BehindMenu and FloatingMenu: either can change it, and both must get the same value
  // to open and close together.
  const [menuOpen, setMenuOpen] = useState(false);
  // Banner and line stand outside Loaded, so they show while the products load or after a failure.
  // If the reply has no category_products, the empty default makes each section undefined and each
  // strip renders nothing.
  return (
    <Page header={<MainModuleHeader title="Store" icons={ways} />}>
      <BehindMenu light isOpen={menuOpen} setOpen={setMenuOpen}>
        <ScrollView
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
          contentContainerStyle={styles.page}
        >
          <Picture source={ImageAssets.storeBanner} fit="fill" style={styles.banner} />
          <View style={CommonStyle.paritionLine} />
          <Loaded
            value={value}
            failed={failed}
            failedText="The shop could not be loaded."
            onRetry={reload}
          >
            {({ category_products: sections = {} }) => (
              <>
                <ProductStrip section={sections.art} card={artCard} />
                <ProductStrip section={sections.articals} card={articleCard} />
                <ProductStrip section={sections.ebook} card={productCard} />
                <ProductStrip section={sections.accessories} card={productCard} />
              </>
            )}
          </Loaded>
        </ScrollView>
      </BehindMenu>
      <FloatingMenu
        label="Your shopping"
        offers={offers}
        isOpen={menuOpen}
        setOpen={setMenuOpen}
        bottom={moderateScale(20)}
        light
      />
    </Page>
  );
}

/**
 * Built once for the module, since the entries depend on no state; open runs only on a press.
 */
const ways = [
  { label: 'Wishlist', picture: ImageAssets.favouriteIcon, onPress: () => open('WishList') },
  { label: 'Search', picture: ImageAssets.search, onPress: () => open('AllProductsSearch') },
  { label: 'Cart', picture: ImageAssets.cartWithoutBG, onPress: () => open('Cart') },
];
const offers = [{ label: 'Orders', picture: ImageAssets.Order, onPress: () => open('YourOrders') }];

/**
 * ProductStrip calls a card as a plain function and doesn't mount it as a component, so a card
 * should use no hooks.
 */
type Card = (product: StoreProduct) => ReactElement;

/**
 * Shows the picture alone, so the product's name is given as the label of the press area.
 */
const artCard: Card = (product) => (
  <PressArea label={product.product_name} onPress={() => openProduct(product)}>
    <Picture source={shopPicture(product.image_1)} style={styles.art} />
  </PressArea>
);
const articleCard: Card = (product) => (
  <SpritiualArticalComp
    image={shopPicture(product.image_1)}
    title={product.product_name}
    onPress={() => openProduct(product)}
  />
);
const productCard: Card = (product) => (
  <MoreLikeThis {...cardOf(product)} onPress={() => openProduct(product)} />
);

/** A section as a strip of products, with a link to all of them. An empty section is left out. */
function ProductStrip({ section, card }: { section?: StoreSection; card: Card }) {
  // Covers both a section that the reply lacks and one whose list is empty.
  if (!section?.data.length) return null;
  const { name: cat_name, cat_type, data } = section;
  // The link needs cat_type to ask for the section's products, so without it no handler is passed.
  // The name goes along to become the heading of the next screen.
  return (
    <View>
      <SectionTitle
        title={cat_name}
        more="View All"
        onMore={cat_type ? () => open('StoreViewAll', { cat_type, cat_name }) : undefined}
      />
      <CommonFlatlist
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => card(item)}
      />
    </View>
  );
}

/**
 * Sizes follow the screen width: at 390 points the banner is 390 by 195 and an art picture 100 by
 * 130.
 */
const styles = StyleSheet.create({
  // Leaves room for the round button.
  page: { flexGrow: 1, paddingBottom: FLOATING_BUTTON + moderateScale(40) },
  banner: { width, height: width / 2 },
  art: { width: width / 3.9, height: width / 3, borderRadius: moderateScale(8) },
});
