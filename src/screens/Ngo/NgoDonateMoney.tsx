/*
 * Collects an amount and a wallet address, asks for confirmation and then hands both to `donate`.
 * The amount comes from a chip or from the text field, and the means of payment appear once it is
 * valid. The address can be typed, pasted or scanned; all three ways fill the same state, and
 * "Verify" or a scan opens the dialog. Only the dialog's confirmation calls `donate`, whose
 * progress and outcome come back as `busy` and `news`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ChoiceChips } from '@/components/form/ChoiceChips';
import { FilteredField, keep } from '@/components/form/FilteredField';
import { FormPage } from '@/components/keyboard/FormPage';
import { AlertModal } from '@/components/overlay/AlertModal';
import { Dialog } from '@/components/overlay/Dialog';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { fetchCopiedText } from '@/components/text/CommonHelpers';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { NgoProfile } from '@/core/records/ngo';
import type { ScreenProps } from '@/navigation/routes';

import { ScanSheet } from './components/ScanSheet';
import { pictureOf } from './data';
import { useDonation } from './useDonation';

/**
 * The key is the amount that is passed on, as text, and the value is just its label: the chip
 * "$20" yields '20'. JavaScript lists such whole-number keys in ascending order, however they are
 * written here.
 */
const presets = { 10: '$10', 20: '$20', 50: '$50', 100: '$100' };
/**
 * A press on "Verify" does nothing below this length: 5 characters are ignored, 6 open the dialog.
 */
const SHORTEST_ADDRESS = 6;

/** Whether the text is a number greater than zero. */
const isAmount = (text: string) => /^\d+(\.\d+)?$/.test(text) && Number(text) > 0;

/** Donates to an NGO from a coin wallet. Nothing is sent before the member has confirmed it. */
export function NgoDonateMoney({ route }: ScreenProps<'NgoDonateMoney'>) {
  const ngo = route.params.data;
  const [preset, choose] = useState('');
  const [typed, type] = useState('');
  const [address, setAddress] = useState('');
  // The dialog and the scanner are separate flags, because a scan closes the one and may open the
  // other in the same step.
  const [isAsking, setAsking] = useState(false);
  const [isScanning, setScanning] = useState(false);
  // `news` holds the props of the alert at the end of the page, and `dismiss` is what closes that
  // alert.
  const { busy, donate, news, dismiss } = useDonation(ngo.id, route);
  // At most one of the two is filled, as each input empties the other. With '50' chosen, typing 7
  // clears the chip and the amount is '7'. It stays text, and `isAmount` decides whether it
  // counts: '12.5' does, while '', '0', '1.' and '.5' don't.
  const amount = preset || typed;

  // If the clipboard can't be read, the address stays as it was. The second handler also keeps the
  // promise from rejecting, which is why the caller can ignore it with `void`.
  const paste = () =>
    fetchCopiedText().then(
      (text) => setAddress(text.trim()),
      () => undefined,
    );

  // The payment part is taken away while the amount is invalid, but the address is state of this
  // page and is still there when the part returns.
  return (
    <Page title="Donate" busy={busy}>
      <FormPage contentContainerStyle={styles.page}>
        <DonateNgoCard ngo={ngo} />
        <ChoiceChips
          title="Select Amount"
          choices={presets}
          value={preset}
          onChange={(code) => {
            // A second press on the chosen chip takes the choice back: '20' pressed while '20' is
            // chosen gives ''. The typed amount is cleared in both cases.
            choose(code === preset ? '' : code);
            type('');
          }}
        />
        <Text style={styles.or}>Or</Text>
        <FilteredField
          light
          placeholder="Enter Amount Manually"
          before={<Text style={CommonStyle.fontMedium15Grey}>$</Text>}
          maxLength={40}
          keyboardType="phone-pad"
          value={typed}
          onChangeText={(text) => {
            type(text);
            // Only real input replaces the chip. Emptying the field leaves the choice alone.
            if (text) choose('');
          }}
        />
        {isAmount(amount) && (
          <>
            <Text role="heading" style={CommonStyle.fontMedium14Grey}>
              Select Payment Method
            </Text>
            <FilteredField
              light
              multiline
              placeholder="Enter Ambrel Coin Address"
              filter={keep.withoutSpaces}
              value={address}
              onChangeText={setAddress}
            />
            <View style={styles.actions}>
              <PressArea onPress={() => void paste()}>
                <Text style={styles.action}>Paste</Text>
              </PressArea>
              <PressArea onPress={() => address.length >= SHORTEST_ADDRESS && setAsking(true)}>
                <Text style={styles.action}>Verify</Text>
              </PressArea>
            </View>
            <Text style={styles.or}>Or</Text>
            <View style={styles.code}>
              <Icon source={ImageAssets.ScanIcon} size={32} color={Colors.Common_Red} />
              <Text style={[CommonStyle.fontMedium14Grey, styles.growing]}>Scan QR Code</Text>
              <ButtonComp
                title="Scan"
                onPress={() => setScanning(true)}
                btnContainerStyle={styles.scan}
                titleStyle={styles.action}
              />
            </View>
          </>
        )}
      </FormPage>
      {isScanning && (
        <ScanSheet
          onCode={(text) => {
            // The sheet is closed first, so that it doesn't stay open over the question that
            // follows.
            setScanning(false);
            setAddress(text.trim());
            // This tests the scanned text itself, because `address` still has its old value in
            // this callback. A code of nothing but spaces closes the sheet and asks nothing.
            setAsking(text.trim() !== '');
          }}
          onClose={() => setScanning(false)}
        />
      )}
      {isAsking && (
        <Dialog
          title={`Donate $${amount}?`}
          text={`It goes to ${ngo.name}, from the wallet ${address}.`}
          onConfirm={() => {
            // The question goes away before the request starts. `donate` gets the amount and
            // address of this render, which are the very values that the dialog's text shows.
            setAsking(false);
            void donate(amount, address);
          }}
          onCancel={() => setAsking(false)}
        />
      )}
      {news && <AlertModal {...news} onClose={dismiss} />}
    </Page>
  );
}

/**
 * Shows who receives the money. The name may shrink, so a long one is cut off and the shield stays
 * within the row.
 */
const DonateNgoCard = ({ ngo }: { ngo: NgoProfile }) => (
  <View style={styles.card}>
    <Picture source={pictureOf(ngo)} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.name}>
        <Text numberOfLines={linesOf(1)} style={[CommonStyle.fontMedium15Grey, styles.shrinking]}>
          {ngo.name}
        </Text>
        <Icon source={ImageAssets.verifyShield} size={14} />
      </View>
      <Text numberOfLines={linesOf(2)} style={styles.about}>
        {ngo.about}
      </Text>
    </View>
  </View>
);

/**
 * `growing` takes the free width of its row, which pushes the scan button to the far edge. `scan`
 * turns the button into an outlined one, with a red border on white.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(16), padding: moderateScale(15) },
  or: { ...CommonStyle.fontRegular13, textAlign: 'center', color: Colors.GREY4A4A },
  actions: { ...inRow(24), justifyContent: 'flex-end' },
  action: { ...CommonStyle.fontMedium14, color: Colors.Common_Red },
  code: inRow(12),
  growing: { flex: 1 },
  scan: {
    marginTop: 0,
    paddingHorizontal: moderateScale(24),
    borderWidth: 1,
    borderColor: Colors.Common_Red,
    backgroundColor: Colors.Common_White,
  },
  card: {
    ...inRow(12),
    paddingBottom: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  picture: { width: '30%', height: moderateScale(70), borderRadius: moderateScale(8) },
  texts: { flex: 1, gap: moderateScale(4) },
  name: inRow(6),
  shrinking: { flexShrink: 1 },
  about: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
});
