/*
 * Lists the delivery addresses, with one selected at most, and lets the member deliver to it, edit
 * it, delete an address or add one. Choosing and deleting both go through send, which reduces the
 * outcome to a reply or null, and both run in one shared task that makes the page busy. After a
 * failed choice, and after each attempt to delete, the list is loaded again and the selection is
 * checked against it. A successful choice leaves for the cart instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import { type Id, isSame } from '@/core/records/shape';
import type { DeliveryAddress } from '@/core/records/shop';
import { open, openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { addressText, placeName, saidIn, useAddresses } from './addresses';
import { BottomBar } from './components/BottomBar';
import { PickCard } from './components/PickCard';

/** Sends a request about one address and shows the reason for a refusal. Resolves with the reply, or null. */
async function send(path: string, address_id: Id) {
  const question = { path, fields: { address_id }, urlencoded: true };
  // Refusals are kept quiet in the request because the next step shows the reply's own words.
  const answer = await ask({ ...question, quiet: 'refusals' });
  if (answer.kind === 'refused') showToast(saidIn(answer.reply));
  // Null stands for a refusal and for any other failure alike, so callers can't tell them apart;
  // only the refusal gets a message from this function.
  return answer.kind === 'done' ? answer.reply : null;
}

/** The member's addresses. Here the member chooses the one to which the cart is delivered. */
export function SelectAddress({ route }: ScreenProps<'SelectAddress'>) {
  const { data: addresses, failed, reload, changeData } = useAddresses();
  // The route gives only the starting value; after that the selection lives here. Undefined means
  // that no address is selected, which also hides the bottom bar.
  const [selected, select] = useState(route.params?.defaultAddressId);
  // One task serves both choosing and deleting, so the page shows busy for either.
  const { busy, run } = useTask();

  /** Loads the addresses again. The selected one may have been deleted on another device. */
  async function lookAgain() {
    const left = await reload();
    // With 7 selected, a list of 3 and 5 clears the selection and a list of 3 and 7 keeps it. An
    // empty list clears it too, as every() holds for no entries. If the reload yields no list, the
    // selection stays.
    if (left?.every(({ id }) => !isSame(id, selected))) select(undefined);
  }

  // Leaves for the cart only after the shop has accepted the address. Without a reply the member
  // stays here with a freshly loaded list.
  const deliverTo = (id: Id) =>
    run(async () => {
      const reply = await send(ApiList.CHOOSE_ADDRESS_URL, id);
      if (!reply) return lookAgain();
      showToast(saidIn(reply));
      openFrom(route, 'Cart');
    });

  // Takes the address off the screen as soon as the deletion is confirmed, then loads the list
  // again.
  async function remove(id: Id) {
    const reply = await send(ApiList.DELETE_ADDRESS_URL, id);
    if (reply) {
      // Done here and not left to lookAgain, which keeps the selection when its reload brings no
      // list; the bottom bar would then still offer the deleted address.
      if (isSame(id, selected)) select(undefined);
      changeData((all) => all.filter((address) => !isSame(address.id, id)));
    }
    // Runs after a failed deletion as well, because the list on screen may be out of date.
    await lookAgain();
  }

  // The deletion is wrapped in a function so that it starts only when run calls it. The bar tests
  // for undefined and not for a falsy value, so an id of 0 would still count as selected.
  return (
    <Page title="Select Address" busy={busy}>
      <Loaded
        value={addresses}
        failed={failed}
        failedText="Your addresses could not be loaded."
        onRetry={reload}
      >
        {(all) => (
          <>
            <ScrollView contentContainerStyle={styles.page}>
              <View role="radiogroup" aria-label="Delivery addresses" style={styles.cards}>
                {all.map((address) => (
                  <AddressCard
                    key={address.id}
                    address={address}
                    chosen={isSame(address.id, selected)}
                    onPick={() => select(address.id)}
                    onDelete={() => void run(() => outlastDoublePress(remove(address.id)))}
                  />
                ))}
              </View>
              <ButtonComp
                title="+ Add New Address"
                onPress={() => open('AddEditAddress', { fromPath: 'CheckoutAddress', edit: false })}
                btnContainerStyle={styles.add}
                titleStyle={styles.addTitle}
              />
            </ScrollView>
            {selected !== undefined && (
              <BottomBar>
                <ButtonComp
                  title="Deliver to this Address"
                  onPress={() => void deliverTo(selected)}
                />
              </BottomBar>
            )}
          </>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The card keeps no state: whether it is chosen comes from the screen, which holds the single
 * selection.
 */
interface AddressCardProps {
  address: DeliveryAddress;
  chosen: boolean;
  onPick: () => void;
  onDelete: () => void;
}

/**
 * Each card can be deleted, but only the chosen one offers editing. The labels include name and
 * town so that a screen reader can tell the cards apart. The double negation turns an empty number
 * into false, which renders nothing.
 */
const AddressCard = ({ address, chosen, onPick, onDelete }: AddressCardProps) => (
  <PickCard
    chosen={chosen}
    onPick={onPick}
    actions={
      <View style={styles.actions}>
        <Action
          picture={ImageAssets.deleteRed}
          label={`Delete the address of ${address.name} in ${address.town}`}
          onPress={onDelete}
        />
        {chosen && (
          <Action
            picture={ImageAssets.editEvent}
            label={`Edit the address of ${address.name} in ${address.town}`}
            onPress={() => edit(address)}
          />
        )}
      </View>
    }
  >
    <View style={styles.texts}>
      <Text style={styles.kind}>{placeName(address)}</Text>
      <Text style={styles.name}>{address.name}</Text>
      <Text style={CommonStyle.fontRegular14}>{addressText(address)}</Text>
      {!!address.mobile && (
        <Text style={[CommonStyle.fontRegular14, styles.phone]}>Phone no: {address.mobile}</Text>
      )}
    </View>
  </PickCard>
);

/**
 * Fills the form from the record, so the form needs no request for these values. Several names
 * differ on the route: pin becomes pincode, address becomes flat, town becomes area and
 * address_type becomes type. A new field has to be mapped here too, or the form opens without it.
 */
const edit = (address: DeliveryAddress) =>
  open('AddEditAddress', {
    fromPath: 'CheckoutAddress',
    edit: true,
    addressId: address.id,
    name: address.name,
    mobile: address.mobile,
    pincode: address.pin,
    flat: address.address,
    area: address.town,
    city: address.city,
    state: address.state,
    landmark: address.landmark,
    type: address.address_type,
  });

interface ActionProps {
  picture: PictureSource;
  label: string;
  onPress: () => void;
}

/**
 * Everything but the picture goes on to PressArea, so the label names the button although only an
 * icon is visible.
 */
const Action = ({ picture, ...press }: ActionProps) => (
  <PressArea {...press} style={styles.action}>
    <Icon source={picture} size={18} color={Colors.Common_Red} />
  </PressArea>
);

/**
 * The 48 by 48 box gives the 18 point icon a larger area to press.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(16), padding: moderateScale(15) },
  cards: { gap: 10 },
  texts: { flex: 1, gap: moderateScale(3) },
  kind: { ...CommonStyle.fontMedium12, color: Colors.Common_Red },
  name: { ...CommonStyle.fontMedium15Grey, textTransform: 'capitalize' },
  phone: { marginTop: moderateScale(8) },
  actions: { justifyContent: 'space-between' },
  action: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  add: { backgroundColor: Colors.BUTTON_BG },
  addTitle: { color: Colors.Common_Red },
});
