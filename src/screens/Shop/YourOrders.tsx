/*
 * Lists ordered items and narrows them by a search. The orders are flattened into one list of
 * lines, the search hook picks the lines to show, and each becomes a row that opens its details.
 * The full list is kept beside the shown one, because the two together tell an empty search from
 * an empty history.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { TextInputComp } from '@/components/form/TextInputComp';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { useLoad } from '@/core/hooks/useLoad';
import type { StoreOrderLine } from '@/core/records/shop';
import { open } from '@/navigation/open';

import { ItemSummary } from './components/ItemSummary';
import { NoRecordFoundComponent } from './components/NoRecordFoundComponent';
import { ALL_ORDERS } from './data';
import { dayIn, SHIPPED, SHORT_DAY, statusOf } from './orders';
import { shopPicture } from './products';
import { useProductSearch } from './wordStartSearch';

/** Everything that the member has ordered, item by item. */
export function YourOrders() {
  // The onFocus option ties loading to the screen gaining focus, as a status may have changed in
  // the meantime.
  const { data, failed, reload } = useLoad(ALL_ORDERS, { onFocus: true });
  // Two orders with two items and one item give three rows. The memo hands the search the same
  // array until new data arrives. Without data the value stays empty, so Loaded has nothing to
  // show yet.
  const lines = useMemo(() => data && data.orders_data.flatMap(({ details }) => details), [data]);
  // The two parts are joined as they are, with no slash put between them. If either is missing,
  // shopPicture decides what to show.
  const pictureOf = (path: string) =>
    data?.base_url && path ? data.base_url + path : shopPicture(path);
  const { search, onChangeSearch, shown } = useProductSearch(lines);

  // The empty text looks at all lines and not at the rows: lines without rows mean that the search
  // found nothing. The search field stands outside the list, so it stays in place while the rows
  // scroll. Keys come from cart_id, which must therefore differ across all orders.
  return (
    <Page title="Your Order's">
      <Loaded
        value={shown}
        failed={failed}
        failedText="Your orders could not be loaded."
        onRetry={reload}
      >
        {(rows) => (
          <>
            <TextInputComp
              label="Search Orders"
              placeholder="Search your Orders"
              leftImg={ImageAssets.search}
              returnKeyType="search"
              value={search}
              onChangeTxt={onChangeSearch}
              containerStyle={styles.search}
            />
            <FlatList
              data={rows}
              keyExtractor={({ cart_id }) => String(cart_id)}
              renderItem={({ item }) => <OrderRow line={item} picture={pictureOf(item.image_1)} />}
              keyboardShouldPersistTaps="handled"
              ListHeaderComponent={
                rows.length > 0 ? (
                  <Text role="heading" style={CommonStyle.fontMedium16Grey}>
                    All Orders
                  </Text>
                ) : undefined
              }
              ListEmptyComponent={
                <NoRecordFoundComponent
                  contentText={
                    lines?.length
                      ? 'Sorry ! No Items Found For Your Search'
                      : "You haven't placed any order yet."
                  }
                />
              }
              contentContainerStyle={styles.list}
            />
          </>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The screen works out the picture's address, because the base for it comes with the reply and not
 * with the line.
 */
interface OrderRowProps {
  line: StoreOrderLine;
  picture: string;
}

/**
 * Order and cart ids are both passed on, since several rows can belong to one order.
 */
function OrderRow({ line, picture }: OrderRowProps) {
  const { order_id, cart_id, product_name, description, size, order_status } = line;
  const status = statusOf(line);
  // An empty text means that there is no day to show, and the whole line is left out. For a
  // shipped item 'Arriving' stands on its own line above the day; any other status shows just 'On'
  // and the day.
  const day = dayIn(line.modified_date, SHORT_DAY);
  return (
    <PressArea onPress={() => open('OrderDetails', { order_id, cart_id })} style={styles.row}>
      <View style={styles.item}>
        <ItemSummary picture={picture} name={product_name} description={description} size={size} />
      </View>
      <View style={styles.status}>
        <Icon source={ImageAssets[status.picture]} size={26} />
        <Text style={CommonStyle.fontMedium12Grey}>{status.label}</Text>
        {day !== '' && (
          <Text style={styles.day}>
            {order_status === SHIPPED && 'Arriving\n'}On {day}
          </Text>
        )}
      </View>
    </PressArea>
  );
}

/**
 * When item and status don't fit side by side, the status wraps below, and its automatic left
 * margin keeps it at the right edge.
 */
const styles = StyleSheet.create({
  search: { marginHorizontal: moderateScale(15), marginTop: moderateScale(15) },
  list: { flexGrow: 1, gap: moderateScale(14), padding: moderateScale(15) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(10),
    paddingBottom: moderateScale(14),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  // Large texts need the whole width.
  item: { flexGrow: 1, flexShrink: 1, flexBasis: textBoxScale(200) },
  status: { marginLeft: 'auto', alignItems: 'center', gap: moderateScale(3) },
  day: { ...CommonStyle.fontRegular11, color: Colors.GREY4A4A, textAlign: 'center' },
});
