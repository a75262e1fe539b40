/*
 * Picks a picture and texts by the route's `type` and shows them in `OrderResult`, with a link
 * that runs the `openShop` it gets from there.
 */
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import type { ScreenProps } from '@/navigation/routes';

import { OrderResult } from './components/OrderResult';
import { TextLink } from './components/TextLink';

/** Says that an order was placed, or that an item was cancelled. */
export function OrderSuccess({ route }: ScreenProps<'OrderSuccess'>) {
  // Only `cancel` leads to the texts about cancelling. Another type, or no parameters, means a
  // placed order.
  const news =
    route.params?.type === 'cancel'
      ? {
          picture: Pictures.cancelSuccess,
          heading: 'Order cancelled!',
          text: "We're sorry this order didn't workout for you, but we hope we'll see you again.",
        }
      : {
          picture: ImageAssets.submitDone,
          heading: 'Order Placed successfully!',
          text: 'Your order is placed, Thank you!',
        };
  return (
    <OrderResult {...news}>
      {(openShop) => (
        <TextLink
          title="Back To Home"
          picture={ImageAssets.moveForward}
          pictureLast
          onPress={openShop}
        />
      )}
    </OrderResult>
  );
}
