/*
 * Draws products as a list of rows with up to two cards each. `inPairs` cuts the products into
 * rows, and `cardOf` turns a product into the props of its card. Presses go back to the owner with
 * the whole product, and removing one from the wishlist shows only when the owner passes shorter
 * `products`.
 */
import { FlatList, type FlatListProps, StyleSheet, Text, View } from 'react-native';

import { MoreLikeThis } from '@/components/list/MoreLikeThis';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { StoreProduct } from '@/core/records/shop';

import { cardOf } from '../products';

/**
 * Generic, so that the callbacks get the caller's own product type back. Only the two list props
 * named here can be passed on; the grid sets the rest itself.
 */
interface ProductGridProps<Product extends StoreProduct> extends Pick<
  FlatListProps<Product>,
  'ListEmptyComponent' | 'refreshControl'
> {
  /**
   * Without a heading, or with an empty one, the list has no header.
   */
  heading?: string;
  products: Product[];
  onOpen: (product: Product) => void;
  /** Adds a heart to every card, which removes the product from the wishlist. */
  onUnwish?: (product: Product) => void;
}

/** Products in two columns. */
export const ProductGrid = <Product extends StoreProduct>({
  heading,
  products,
  onOpen,
  onUnwish,
  ...list
}: ProductGridProps<Product>) => (
  <FlatList
    {...list}
    // Each row keeps its key when a product is removed, so that the products before it aren't drawn again.
    data={inPairs(products)}
    keyExtractor={(_pair, row) => String(row)}
    keyboardShouldPersistTaps="handled"
    renderItem={({ item: pair }) => (
      <View style={styles.row}>
        {pair.map((product) => (
          <View key={product.id} style={styles.cell}>
            <MoreLikeThis
              {...cardOf(product)}
              containerStyle={styles.card}
              onPress={() => onOpen(product)}
            />
            {onUnwish && (
              <PressArea
                label={`Remove from wishlist: ${product.product_name}`}
                onPress={() => onUnwish(product)}
                style={styles.heart}
              >
                <Icon source={ImageAssets.heart} size={20} />
              </PressArea>
            )}
          </View>
        ))}
      </View>
    )}
    ListHeaderComponent={
      heading ? (
        <Text role="heading" style={CommonStyle.fontMedium18Grey}>
          {heading}
        </Text>
      ) : undefined
    }
    contentContainerStyle={styles.grid}
  />
);

/**
 * Starts a pair at each even index: five items give [0, 1], [2, 3] and [4], and no items give no
 * rows, which lets the list show its empty component. The extra brackets are needed because
 * `flatMap` removes one level. The comma in `<Item,>` keeps the type parameter from being read as
 * a JSX tag.
 */
const inPairs = <Item,>(items: Item[]) =>
  items.flatMap((_item, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));

const EDGE = moderateScale(15);
const GAP = moderateScale(12);

/**
 * Two cells, the gap and both edges add up to the screen width: with a width of 390, an edge of 15
 * and a gap of 12, a cell is (390 - 30 - 12) / 2 = 174 wide. Because the width is fixed, a single
 * product in the last row keeps to its column instead of stretching.
 */
const styles = StyleSheet.create({
  grid: { flexGrow: 1, gap: GAP, padding: EDGE },
  row: { flexDirection: 'row', gap: GAP },
  cell: { width: (width - 2 * EDGE - GAP) / 2 },
  card: { width: '100%', flexGrow: 1 },
  heart: {
    position: 'absolute',
    top: moderateScale(12),
    right: moderateScale(12),
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.Common_White,
  },
});
