/*
 * Passes the caller's texts to `OrderResult` and adds a button with the caller's title, which runs
 * the `openShop` that `OrderResult` supplies.
 */
import { StyleSheet } from 'react-native';

import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import type { ScreenProps } from '@/navigation/routes';

import { OrderResult } from './components/OrderResult';

/** Shows the result of an order. The caller passes all texts as parameters. */
export function OrderPlacedSuccessfully({ route }: ScreenProps<'OrderPlacedSuccessfully'>) {
  const { heading, content, button, fromPath } = route.params;
  // Any origin other than `Payment`, even a missing one, gets the picture for a cancelled order.
  const picture = fromPath === 'Payment' ? ImageAssets.success : Pictures.cancelSuccess;
  return (
    <OrderResult picture={picture} heading={heading} text={content}>
      {(openShop) => (
        <ButtonComp title={button} onPress={openShop} btnContainerStyle={styles.button} />
      )}
    </OrderResult>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'stretch' } });
