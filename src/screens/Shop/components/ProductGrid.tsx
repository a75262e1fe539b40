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

interface ProductGridProps<Product extends StoreProduct> extends Pick<
  FlatListProps<Product>,
  'ListEmptyComponent' | 'refreshControl'
> {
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
    data={products}
    numColumns={2}
    keyExtractor={({ id }) => String(id)}
    keyboardShouldPersistTaps="handled"
    renderItem={({ item }) => (
      <View style={styles.cell}>
        <MoreLikeThis {...cardOf(item)} containerStyle={styles.card} onPress={() => onOpen(item)} />
        {onUnwish && (
          <PressArea
            label={`Remove from wishlist: ${item.product_name}`}
            onPress={() => onUnwish(item)}
            style={styles.heart}
          >
            <Icon source={ImageAssets.heart} size={20} />
          </PressArea>
        )}
      </View>
    )}
    ListHeaderComponent={
      heading ? (
        <Text role="heading" style={CommonStyle.fontMedium18Grey}>
          {heading}
        </Text>
      ) : undefined
    }
    columnWrapperStyle={styles.row}
    contentContainerStyle={styles.grid}
  />
);

const EDGE = moderateScale(15);
const GAP = moderateScale(12);

const styles = StyleSheet.create({
  grid: { flexGrow: 1, gap: GAP, padding: EDGE },
  row: { gap: GAP },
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
