/*
 * Loads one item of an order by the two ids in the route and lays it out as sections: the item,
 * the facts, the status, the address and the prices. `Details` splits the data among small
 * components that hold no state, so what they show follows the last loaded answer. The load is
 * repeated when the screen gets the focus, which closes the circle with `CancelOrder`: the item is
 * cancelled there and appears here with its new status.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type StoreOrder, storeOrder, type StoreOrderItem } from '@/core/records/shop';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { chargeText, discount } from './amounts';
import { BillBox } from './components/BillBox';
import { ItemSummary } from './components/ItemSummary';
import { OrderFacts } from './components/OrderFacts';
import { OrderTracking } from './components/OrderTracking';
import { TextLink } from './components/TextLink';
import { ValueRow } from './components/ValueRow';
import {
  BOOKED,
  CANCELLED,
  dayIn,
  DELIVERED,
  LONG_DAY,
  PROCESSING,
  SHIPPED,
  SHORT_DAY,
  statusOf,
} from './orders';
import { openProduct, shopPicture } from './products';

/** One item of an order: its status, address and price. */
export function OrderDetails({ route }: ScreenProps<'OrderDetails'>) {
  const { order_id, cart_id } = route.params;
  // Nothing opens the sheet yet, because the server can't track parcels.
  const [isTracking, setTracking] = useState(false);
  // `reads` turns the raw answer into a `StoreOrder`, the type on which the sections below rely.
  const { data, failed, reload } = useLoad(
    {
      path: ApiList.ORDER_DETAILS_URL,
      fields: { order_id, cart_id },
      reads: storeOrder,
      urlencoded: true,
    },
    // Shows the new status after the item was cancelled.
    { onFocus: true },
  );
  // The request names a single `cart_id`, and the first entry of `details` is taken as that item.
  // `Details` reads its fields straight away, so the list must have at least one entry.
  return (
    <Page title="Order Detail's">
      <Loaded
        value={data}
        failed={failed}
        failedText="This order could not be loaded."
        onRetry={reload}
      >
        {(order) => <Details order={order} line={order.details[0]} ids={{ order_id, cart_id }} />}
      </Loaded>
      {isTracking && <OrderTracking onClose={() => setTracking(false)} />}
    </Page>
  );
}

/**
 * An order and one of its items travel together, because some values, such as the order date and
 * the delivery charges, belong to the order and others, such as the status and the price, to the
 * item.
 */
interface LineProps {
  order: StoreOrder;
  /** The item of the order that is shown. */
  line: StoreOrderItem;
}

interface CancellableProps extends LineProps {
  /** The item can be cancelled by the ids that led here. The server may leave them out of its answer. */
  ids: ParamsOf<'OrderDetails'>;
}

function Details({ order, line, ids }: CancellableProps) {
  // The total here is that of the item, not of the whole order: a final price of 900 for a
  // quantity of 3 reads "Rs. 900 (3  items)".
  const { car_final_price, cart_qty } = line;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Item line={line} />
      <OrderFacts
        id={order.id}
        date={order.order_date}
        total={`Rs. ${car_final_price} (${cart_qty}  ${cart_qty > 1 ? 'items' : 'item'})`}
      />
      <Status order={order} line={line} ids={ids} />
      <Address order={order} />
      <Prices order={order} line={line} />
    </ScrollView>
  );
}

/**
 * The line below the name has three cases. A cancelled item says so in red, a delivered one says
 * so in green, and everything else shows the expected day of delivery, so `delivery_date` matters
 * in that last case alone.
 */
const Item = ({ line }: { line: StoreOrderItem }) => (
  <ItemSummary
    large
    picture={shopPicture(line.image_1)}
    name={line.product_name}
    description={line.description}
    size={line.size}
    onOpen={() => openProduct({ id: line.product_id, pp_id: line.pp_id })}
  >
    {line.order_status === CANCELLED ? (
      <Text style={styles.bad}>Cancelled</Text>
    ) : (
      <Text style={styles.good}>
        {line.order_status === DELIVERED
          ? 'Delivered'
          : `Delivery By: ${dayIn(line.delivery_date, LONG_DAY)}`}
      </Text>
    )}
  </ItemSummary>
);

/** The status of an item, with the day on which it changed. */
function statusText({ order_date }: StoreOrder, { order_status, status_date }: StoreOrderItem) {
  // `status_date` belongs to the item's latest status. A booked item uses the order's date
  // instead, and one in processing shows no day.
  const since = dayIn(status_date, SHORT_DAY);
  // The keys are the status constants from `orders`, so a new status needs an entry here to get a
  // text.
  const texts: Record<number, string | undefined> = {
    [BOOKED]: `Booked On ${dayIn(order_date, SHORT_DAY)}`,
    [CANCELLED]: `Cancelled On ${since}`,
    [SHIPPED]: `Shipped On ${since}`,
    [DELIVERED]: `Delivered On ${since}`,
    [PROCESSING]: 'Processing',
  };
  // An unknown status gives undefined, which leaves the text under "Order Status" empty and breaks
  // nothing.
  return texts[order_status];
}

/**
 * Whether the link to cancel appears is decided by `statusOf`, not here, so that rule has one
 * home.
 */
function Status({ order, line, ids }: CancellableProps) {
  // Hands over the loaded order and item, because `CancelOrder` loads nothing itself and takes the
  // list of reasons from the order.
  const cancel = () => open('CancelOrder', { ...ids, productAllData: order, productInfo: line });
  return (
    <View style={styles.status}>
      <View style={styles.texts}>
        <Text style={CommonStyle.fontMedium16Grey}>Order Status</Text>
        <Text style={line.order_status === CANCELLED ? styles.bad : styles.good}>
          {statusText(order, line)}
        </Text>
      </View>
      {statusOf(line).canCancel && (
        <TextLink title="Cancel Order" picture={Pictures.cancelOrder} onPress={cancel} />
      )}
    </View>
  );
}

/**
 * The name and the phone number stand side by side and wrap on narrow screens. Below them the
 * address is one text with its own line breaks, for example "12, Hill Road, Pune, Maharashtra.",
 * then "Pin Code - 411001", then "(Near the park)". If the landmark is an empty string, the last
 * line is left out together with its brackets.
 */
function Address({ order }: { order: StoreOrder }) {
  const { address, add_town, add_city, state_name, add_pin, landmark } = order;
  return (
    <View style={styles.section}>
      <Text role="heading" style={CommonStyle.fontMedium16Grey}>
        Delivery Address
      </Text>
      <View style={styles.lines}>
        <View style={styles.contact}>
          <Text style={styles.part}>{order.add_name}</Text>
          <Text style={styles.part}>{order.add_mobile}</Text>
        </View>
      </View>
      <Text style={styles.address}>
        {`${address}, ${add_town}, ${add_city}, ${state_name}.\nPin Code - ${add_pin}`}
        {landmark !== '' && `\n(${landmark})`}
      </Text>
    </View>
  );
}

/**
 * Nothing is added up here. Apart from the saving, the amounts are shown as the server sent them,
 * so the rows needn't sum to the total on this side.
 */
function Prices({ order, line }: LineProps) {
  const { cart_mrp, cart_sale_price, car_final_price } = line;
  // Worked out once and shown twice, in the green note and in the discount row, so the two agree.
  const saved = discount(cart_mrp, cart_sale_price);
  return (
    <View style={styles.section}>
      <BillBox
        title="Price Details"
        total={{ label: 'Total Paid', value: `Rs. ${car_final_price}` }}
      >
        <View>
          <ValueRow label="Total Order Price" value={`Rs. ${cart_mrp}`} />
          <Text style={styles.note}>You saved Rs. {saved} on this order</Text>
        </View>
        <ValueRow label="Item Total" value={`Rs. ${car_final_price}`} />
        <ValueRow label="Discount Price" value={`Rs. ${saved}`} />
        <ValueRow label="Delivery Charges" value={chargeText(order.delivery_charges)} />
      </BillBox>
      <Fact
        icon={Pictures.paymentMethod}
        size={20}
        textStyle={CommonStyle.fontRegular14}
        style={styles.payment}
      >
        Payment Method : {line.payment_method}
      </Fact>
    </View>
  );
}

/**
 * This is both the gap before a part's line and the padding after it, which puts the line midway
 * between two texts. If it is 10, the row is moved left by 11: the line (1) and the padding (10)
 * of the first part fall outside, where `lines` cuts them off, and its text starts exactly at the
 * edge. The same happens to a part that wraps to a new row. The extra 1 must match
 * `borderLeftWidth`.
 */
const BESIDE_LINE = moderateScale(10);

const styles = StyleSheet.create({
  page: { gap: moderateScale(20), padding: moderateScale(15) },
  good: { ...CommonStyle.fontMedium13, color: Colors.GREEN_TEXT },
  bad: { ...CommonStyle.fontMedium13, color: Colors.Common_Red },
  status: { ...CommonStyle.rowSpaceBtwCenter, flexWrap: 'wrap', gap: moderateScale(10) },
  texts: { gap: moderateScale(4) },
  section: { gap: moderateScale(8) },
  // Each part starts with a vertical line. It is cut off if the part is the first in its row.
  lines: { overflow: 'hidden' },
  contact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: BESIDE_LINE,
    marginLeft: -BESIDE_LINE - 1,
  },
  part: {
    ...CommonStyle.fontMedium14Grey,
    paddingLeft: BESIDE_LINE,
    borderLeftWidth: 1,
    borderLeftColor: Colors.GREY9898,
  },
  address: { ...CommonStyle.fontRegular14, color: Colors.GREY4A4A },
  note: { ...CommonStyle.fontRegular12, color: Colors.GREEN_TEXT },
  payment: {
    padding: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
});
