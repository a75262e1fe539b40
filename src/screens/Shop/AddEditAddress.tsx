/*
 * Fills a draft from the route's parameters, checks it on every render and sends it to one of two
 * server paths, depending on `edit`. The text fields are described by `addressFields`, which
 * drives both the inputs and their checks, while the address type is picked from cards beside
 * them. After a successful save the form leaves the stack and the member ends up at the list of
 * addresses or at the screen that was below the form.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useFaults } from '@/components/form/useFaults';
import { FormPage } from '@/components/keyboard/FormPage';
import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { current } from '@/core/store/Store';
import { closeScreen, isOpen, replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { faultsIn, type Form } from '@/shared/forms/fields';
import { FormFields } from '@/shared/forms/FormFields';
import { useDraft } from '@/shared/forms/useDraft';

import { addressFields } from './addressForm';
import { BottomBar } from './components/BottomBar';
import { PickCard } from './components/PickCard';

/**
 * `Object.entries` turns these number keys into strings, so picking "Office" stores '2', and the
 * cards can compare their key with `address_type` by `===`.
 */
const types = { 1: 'Home', 2: 'Office' };

/** Adds a delivery address, or changes one. */
export function AddEditAddress({ route }: ScreenProps<'AddEditAddress'>) {
  // Without parameters this is an empty form for a new address. What remains in `known` are the
  // values to start from.
  const { edit = false, addressId = '', ...known } = route.params ?? {};
  // The parameters and the form use different names: `pincode` fills `pin`, `flat` fills `address`
  // and `area` fills `town`. `address_type` is split off, so `form` holds just the values of the
  // text fields.
  const [{ address_type, ...form }, fill] = useDraft<Form>({
    name: known.name ?? '',
    mobile: known.mobile ?? '',
    pin: known.pincode ?? '',
    city: known.city ?? '',
    state_id: known.state ?? '',
    address: known.flat ?? '',
    town: known.area ?? '',
    landmark: known.landmark ?? '',
    address_type: known.type ?? '',
  });
  const faults = useFaults(faultsIn(addressFields, form));
  const { busy, submit } = useSubmit();

  async function save() {
    if (faults.found()) return;
    const { name, mobile, city, state_id, pin, address, town, landmark } = form;
    // Spreading `false` adds nothing, so `address_id` is sent when editing and is absent from a
    // new address. The email isn't asked for in the form; it comes from the profile in the store,
    // or is empty if that isn't loaded.
    const answer = await submit({
      path: edit ? ApiList.EDIT_ADDRESS_URL : ApiList.ADD_ADDRESS_URL,
      fields: {
        ...(edit && { address_id: addressId }),
        address_type,
        name,
        email: current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')?.data.profile.email ?? '',
        mobile,
        city,
        state_id,
        pin,
        address,
        town,
        address2: '',
        landmark,
        default_address: 0,
      },
      urlencoded: true,
      retry: true,
    });
    // With any other answer the form stays open and keeps what was typed.
    if (answer.kind !== 'done') return;
    showToast(answer.reply.message);
    // The form is closed, so that going back from the addresses doesn't lead to it.
    if (isOpen('SelectAddress')) closeScreen(route);
    else replaceScreen(route, 'SelectAddress');
  }

  return (
    <Page title={edit ? 'Edit Address' : 'Address'} busy={busy}>
      <FormPage contentContainerStyle={styles.form}>
        <FormFields fields={addressFields} form={form} onFill={fill} faults={faults} />
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          Address Type
        </Text>
        <View role="radiogroup" aria-label="Address Type" style={styles.types}>
          {Object.entries(types).map(([type, name]) => (
            <View key={type} style={styles.type}>
              <PickCard chosen={type === address_type} onPick={() => fill({ address_type: type })}>
                <Text style={CommonStyle.fontMedium14Grey}>{name}</Text>
              </PickCard>
            </View>
          ))}
        </View>
      </FormPage>
      <BottomBar>
        <ButtonComp title="Save Address" onPress={() => void save()} />
      </BottomBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: moderateScale(12), padding: moderateScale(15) },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12) },
  type: { flexGrow: 1, flexBasis: '40%' },
});
