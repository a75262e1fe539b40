/*
 * Offers a button for each overlay and draws the chosen one over the screen. The overlays stand in
 * a table of render functions, and each function receives a `close` callback that it wires to
 * whatever should dismiss it. State holds the name of the open entry, so a press stores a name,
 * the next render calls the matching function, and `close` clears the name again. The progress bar
 * stands outside the table because a timer ends it rather than a callback.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { TextInputComp } from '@/components/form/TextInputComp';
import { PlaceMap } from '@/components/media/PlaceMap';
import { ProfilePicFullScreen } from '@/components/media/ProfilePicFullScreen';
import { AlertModal } from '@/components/overlay/AlertModal';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Dialog } from '@/components/overlay/Dialog';
import { Overlay } from '@/components/overlay/Overlay';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { SelectorModal } from '@/components/overlay/SelectorModal';
import { SuccessPanel } from '@/components/overlay/SuccessPanel';
import { SuccessPopup } from '@/components/overlay/SuccessPopup';
import { Header } from '@/components/page/Header';
import { Pictures } from '@/components/picture/ImageAssets';
import { ArrowLink } from '@/components/press/ArrowLink';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PopAppUpdateNotice } from '@/components/status/PopAppUpdateNotice';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';

import { SampleList } from './SampleList';
import { Section } from './Section';

/**
 * May be either a bundled asset, which React Native represents as a number, or an object with a
 * `uri`. The next line deals with both.
 */
const drawn = Pictures.on_boarding1;
/**
 * The picture viewer is given an address as text, so a numeric asset is first resolved to its
 * `uri`, while an object already carries one. If the asset cannot be resolved, the result is an
 * empty string rather than undefined, which keeps the type a string. This is worked out once, when
 * the module loads.
 */
const photo = typeof drawn === 'number' ? (Image.resolveAssetSource(drawn)?.uri ?? '') : drawn.uri;

/** Every overlay by the text of the button that opens it. */
const overlays: Record<string, (close: () => void) => ReactNode> = {
  'Confirm dialog': (close) => (
    <Dialog
      title="Do you want to leave this step?"
      text={'What you have entered here is not saved yet.\nYou can come back to it at any time.'}
      confirmText="Leave"
      cancelText="Stay"
      onConfirm={close}
      onCancel={close}
    />
  ),
  'Sheet of options': (close) => (
    <BottomSheet label="Options" onClose={close}>
      {['Save Post', 'Hide Post', 'Report Post'].map((option) => (
        <Text key={option} style={[CommonStyle.fontRegular14Grey, styles.option]}>
          {option}
        </Text>
      ))}
    </BottomSheet>
  ),
  'Card of options': (close) => (
    <SelectorModal
      isModal
      modalName="Quantity"
      dataList={[1, 2, 3, 4]}
      onChangeValue={(count) => showToast(`${count} chosen`)}
      setIsModal={close}
    />
  ),
  'Sheet with a list': (close) => <SheetWithList onClose={close} />,
  'Sheet with a map': (close) => (
    <BottomSheet title="Send Location" onClose={close}>
      <PlaceMap point={{ latitude: 50.1, longitude: 8.7 }} />
    </BottomSheet>
  ),
  'Alert strip': (close) => (
    <AlertModal
      alertType="success"
      alertMsg="Thank you, your donation has arrived."
      onClose={close}
    />
  ),
  'Picture viewer': (close) => (
    <ProfilePicFullScreen islocal imageurl={photo} visiblestatus={close} />
  ),
  'Picture with a bar': (close) => (
    <ProfilePicFullScreen
      islocal
      imageurl={photo}
      visiblestatus={close}
      bar={<Header title="Daniel Osei" onBack={close} />}
    />
  ),
  'Photo of yourself': (close) => <ImageUploadModal crop={[1, 1]} onSave={close} onClose={close} />,
  'Success card': (close) => <SuccessPopup onPress={close} />,
  'Success panel': (close) => (
    <SuccessPanel
      title="Request accepted"
      text="The Request Has Been Accepted. You Can Confirm The Details Below!"
      picture={Pictures.invitation_success}
      onClose={close}
    >
      <ArrowLink title="Details" onPress={close} />
    </SuccessPanel>
  ),
  'Update notice': (close) => (
    <Overlay place="full" onClose={close}>
      <PopAppUpdateNotice onClick={close} />
    </Overlay>
  ),
};

/**
 * The keys of the table supply the buttons, so a new entry gets its button without a change here.
 * The same key is React key, title and lookup name, and the buttons follow the order in which the
 * entries are written.
 */
export function Overlays() {
  // Name of the open overlay, or undefined when there is none. Since it is a single value, two
  // entries of the table cannot be open together. An overlay is mounted only while its name is
  // here, so state inside it starts afresh at each opening.
  const [open, setOpen] = useState<string>();
  // Kept apart from `open`, so showing or hiding the progress bar leaves an open overlay as it is.
  const [busy, setBusy] = useState(false);
  // Stands in for work that takes time: the bar appears at once and goes after 2000 milliseconds,
  // without a way to dismiss it from here.
  const wait = () => {
    setBusy(true);
    setTimeout(() => setBusy(false), 2000);
  };

  return (
    <Section title="Over the screen" style={styles.buttons}>
      {Object.keys(overlays).map((name) => (
        <ButtonComp
          key={name}
          title={name}
          onPress={() => setOpen(name)}
          btnContainerStyle={styles.button}
        />
      ))}
      <ButtonComp title="Progress" onPress={wait} btnContainerStyle={styles.button} />
      {open && overlays[open]?.(() => setOpen(undefined))}
      {busy && <ProgressBar />}
    </Section>
  );
}

/**
 * This is a component of its own because it needs state. The functions in the table are called
 * during the render of Overlays, and only while their entry is open, so a hook inside one of them
 * would break React's rule that hooks run in the same order on every render.
 */
function SheetWithList({ onClose }: { onClose: () => void }) {
  // The draft lives in the sheet, so closing the sheet discards it and the next opening starts
  // with an empty field.
  const [comment, setComment] = useState('');
  return (
    <BottomSheet title="Comments" height={0.95} onClose={onClose}>
      <SampleList />
      <View style={styles.input}>
        <TextInputComp placeholder="Write a comment" value={comment} onChangeTxt={setComment} />
      </View>
    </BottomSheet>
  );
}

/**
 * A basis of 45% puts two buttons on a row and leaves a tenth of the width for the gap; a third
 * would not fit and wraps. `flexGrow` then fills the row, so a button left alone on the last row
 * stretches across it.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { flexGrow: 1, flexBasis: '45%', marginTop: 0 },
  option: { padding: moderateScale(16) },
  input: { padding: moderateScale(12) },
});
