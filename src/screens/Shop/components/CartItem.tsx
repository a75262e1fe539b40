/*
 * Draws one line of the cart with its picture, choices, price and a counter for the pieces. It
 * keeps no state: the count comes from `line`, and changes are handed to the owner through the
 * callbacks. The one thing it answers itself is a request for more than the stock, with a toast.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Counter } from '@/components/form/Counter';
import { Price } from '@/components/text/Price';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { CartLine } from '@/core/records/shop';

import { shopPicture } from '../products';
import { chosenText } from '../variants';
import { ItemSummary } from './ItemSummary';

interface CartItemProps {
  line: CartLine;
  /**
   * Opens the product. `ItemSummary` makes the picture pressable for this.
   */
  onOpen: () => void;
  /**
   * Receives the new quantity. The owner has to pass a changed `line` for the price to follow,
   * because both totals are read from it.
   */
  onCount: (count: number) => void;
  /** Called instead of `onCount` for the last piece. */
  onRemove: () => void;
}

/** A line of the cart. Its quantity is limited by the shop's stock. */
export function CartItem({ line, onOpen, onCount, onRemove }: CartItemProps) {
  // An unknown stock counts as one piece.
  const most = line.allqty ?? 1;
  // A stock of 0 isn't replaced by 1, since `??` only steps in for null and undefined, so the
  // toast then says "Only 0 items". One piece gives "Only 1 item".
  const sayMost = () =>
    showToast(`Only ${most} ${most === 1 ? 'item' : 'items'} available in stock.`);
  return (
    <ItemSummary large picture={shopPicture(line.image_1)} name={line.product_name} onOpen={onOpen}>
      <View style={styles.choice}>
        <Choice name="Size" value={line.size} />
        <Choice name="Color" value={line.color} />
      </View>
      <View style={styles.foot}>
        <Price price={line.total_sale_price} mrp={line.total_mrp} offPercent={line.percentage} />
        <Counter
          label={`Pieces of ${line.product_name}`}
          unit="piece"
          count={line.qty}
          least={1}
          most={most}
          onChange={onCount}
          onTooFew={onRemove}
          onTooMany={sayMost}
        />
      </View>
    </ItemSummary>
  );
}

function Choice({ name, value }: { name: string; value: string | undefined }) {
  // `chosenText` decides whether there is a choice to name. If it returns nothing, the whole entry
  // is left out, label included.
  const chosen = chosenText(value);
  if (!chosen) return null;
  return (
    <Text style={CommonStyle.fontRegular12}>
      {name}: <Text style={styles.value}>{chosen}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(12) },
  value: { color: Colors.GREEN_TEXT },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(8),
  },
});
