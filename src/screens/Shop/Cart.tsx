/*
 * Loads the cart and shows either its lines with a bill, a delivery address and a pay bar, or a
 * note that it is empty. `useCart` owns the cart and its changes, `useAddresses` owns the
 * addresses, and `checkOut` brings both together: it checks them afresh, asks the server to check
 * out and hands the result to the payment screen. The page's busy state comes from `useCart`,
 * whose `run` also wraps the checkout.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import type { CartSummary } from '@/core/records/shop';
import { open } from '@/navigation/open';

import { chosenIn, useAddresses } from './addresses';
import { CartBill } from './components/BillBox';
import { CartItem } from './components/CartItem';
import { DeliverTo } from './components/DeliverTo';
import { NoRecordFoundComponent } from './components/NoRecordFoundComponent';
import { PayBar } from './components/PayBar';
import { TextLink } from './components/TextLink';
import { CHECKOUT } from './data';
import { openProduct } from './products';
import { useCart } from './useCart';

/** The cart with its bill and the delivery address. */
export function Cart() {
  // `changes` carries the remaining functions of the hook on to `FullCart`, which therefore works
  // on this same cart and not on a second copy.
  const { cart, failed, reload, busy, ...changes } = useCart();
  // Counts lines, not pieces: two products with a quantity of 3 each give "2 item(s)". Until a
  // cart is there, the header has no count.
  const count = cart && (
    <LiveText role="status" style={CommonStyle.fontRegular14White}>
      {`${cart.cartlst.length} item(s)`}
    </LiveText>
  );
  return (
    <Page title="Cart" actions={count} busy={busy}>
      <Loaded
        value={cart}
        failed={failed}
        failedText="Your cart could not be loaded."
        onRetry={reload}
      >
        {(loaded) =>
          loaded.cartlst.length > 0 ? (
            <FullCart cart={loaded} reload={reload} {...changes} />
          ) : (
            <NoRecordFoundComponent contentText="Sorry! No Items In Cart." />
          )
        }
      </Loaded>
    </Page>
  );
}

/**
 * Derived from the hook's return type, so a changed signature in `useCart` shows up here as a type
 * error.
 */
interface FullCartProps extends Pick<
  ReturnType<typeof useCart>,
  'reload' | 'run' | 'isAsShown' | 'setQuantity' | 'remove'
> {
  cart: CartSummary;
}

/**
 * A separate component, so that its `useAddresses` is mounted only for a cart that has items.
 */
function FullCart({ cart, reload, run, isAsShown, setQuantity, remove }: FullCartProps) {
  const screen = useNavigation();
  const addresses = useAddresses();

  const checkOut = () =>
    run(async () => {
      // Neither check depends on the other, so they run side by side. If one of them gives nothing
      // usable, the checkout ends before the server is asked for it.
      const [isKnown, known] = await Promise.all([isAsShown(), addresses.fresh()]);
      if (!isKnown || !known) return;
      const address = chosenIn(known);
      // The address is tested on the fresh list, because the one on the page may be out of date.
      if (!address) return showToast('Please add delivery address to continue');
      const answer = await ask(CHECKOUT);
      // A refusal can mean that the cart on the page no longer matches the server's, so it is
      // loaded again.
      if (answer.kind === 'refused') await reload();
      // The member may have left the cart while the requests ran. Opening the payment then would
      // pull them away from where they are.
      if (answer.kind !== 'done' || !screen.isFocused()) return;
      // The address goes along as a whole and not just by its id, so that `Payment` can show it
      // without loading it.
      open('Payment', {
        selectedAddressId: address.id,
        paymentDetails: answer.data,
        deliverTo: address,
        items: cart.cartlst.map(({ cart_id }) => cart_id),
      });
    });

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          Checkout
        </Text>
        {cart.cartlst.map((line, index) => (
          <View key={line.cart_id} style={index > 0 && styles.further}>
            <CartItem
              line={line}
              onOpen={() => openProduct({ id: line.product_id, pp_id: line.pp_id })}
              onCount={(count) => void setQuantity(line, count)}
              onRemove={() => void remove(line)}
            />
          </View>
        ))}
        <CartBill sums={cart} />
        <Delivery {...addresses} />
      </ScrollView>
      <PayBar amount={cart.total_payable} button="Continue" onPress={() => void checkOut()} />
    </>
  );
}

/**
 * Shows the address picked by `chosenIn`, or a link to add the first one. After a failed load,
 * `value` is null even if older data is there, so the failure is shown instead of an address that
 * may be outdated. During a reload the old address stays visible and is marked by `isOld`.
 */
function Delivery({ data, loading, failed, reload }: ReturnType<typeof useAddresses>) {
  const address = data && chosenIn(data);
  return (
    <Loaded
      value={failed ? null : data}
      failed={failed}
      failedText="Your address could not be loaded."
      onRetry={reload}
    >
      {() =>
        address ? (
          <DeliverTo
            address={address}
            isOld={loading}
            onChange={() => open('SelectAddress', { defaultAddressId: address.id })}
          />
        ) : (
          <View style={styles.nowhere}>
            <Text style={CommonStyle.fontMedium15Grey}>Deliver To: </Text>
            <TextLink title="Add Address" onPress={() => open('AddEditAddress')} />
          </View>
        )
      }
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(16), padding: moderateScale(15) },
  further: {
    paddingTop: moderateScale(16),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
  nowhere: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
