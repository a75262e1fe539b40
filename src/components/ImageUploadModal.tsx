/*
 * Previews one photo on a black page that covers the screen, with a way to close it and a button
 * to save. Visibility and the photo both belong to the caller: closing reports through
 * setIsVisible, while saving only calls onSave.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ButtonComp } from './ButtonComp';
import { Colors } from './Colors';
import { ImageAssets } from './ImageAssets';
import { Overlay } from './Overlay';
import { Picture } from './Picture';
import { PressArea } from './PressArea';
import { edges } from './safeArea';
import { moderateScale, width } from './ScreenSizing';

interface ImageUploadModalProps {
  isVisible: boolean;
  /**
   * Called only to hide the preview; showing it is the caller's own step.
   */
  setIsVisible: (visible: boolean) => void;
  /** What was taken or picked; the first of them is shown. */
  imgData: { assets?: { uri: string }[] | null };
  /** The preview stays until the caller hides it. */
  onSave: () => void;
}

/** A photo that was just taken or picked, before it is used. */
export function ImageUploadModal({
  isVisible,
  setIsVisible,
  imgData,
  onSave,
}: ImageUploadModalProps) {
  // Nothing is mounted while hidden, so each showing starts with a fresh Overlay.
  if (!isVisible) return null;
  // Always passes false, because this line is reached only while isVisible is true. The button and
  // the Overlay's own ways of closing share it.
  const close = () => setIsVisible(!isVisible);
  return (
    <Overlay place="full" backdrop={Colors.Common_BLACK} label="Photo" onClose={close}>
      <View style={styles.page}>
        <PressArea label="Close" onPress={close} style={styles.close}>
          <Image source={ImageAssets.cancel} style={styles.closeIcon} />
        </PressArea>
        <Picture source={imgData.assets?.[0]?.uri} fit="contain" style={styles.photo} />
        <ButtonComp title="Save and Upload" onPress={onSave} btnContainerStyle={styles.button} />
      </View>
    </Overlay>
  );
}

/**
 * The photo gets a square as wide as the window and is fitted inside it whole. It may shrink, so
 * that on a low window the buttons above and below keep their room.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: edges.top,
    paddingBottom: edges.bottom,
    backgroundColor: Colors.Common_BLACK,
  },
  close: { alignSelf: 'flex-end', padding: moderateScale(12) },
  closeIcon: { width: moderateScale(45), height: moderateScale(45) },
  photo: { width, height: width, flexShrink: 1 },
  button: { height: moderateScale(50), margin: moderateScale(15) },
});
