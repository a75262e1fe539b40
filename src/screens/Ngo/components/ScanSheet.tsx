/*
 * Offers two ways to a code that both end in `onCode`: the live camera view, and a picture from
 * the gallery. The scanner module is loaded on demand and serves both, as the camera component and
 * as the reader of pictures. The sheet doesn't close itself after a code, so the caller has to do
 * that.
 */
import { lazy, Suspense } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { untilLoaded } from '@/platform/system/untilLoaded';

// The scanner is large and rarely needed, so it is only loaded when the sheet opens.
const loadScanner = () => untilLoaded(() => import('@/platform/views/CodeScanner'));
/**
 * `lazy` renders the default export of the module, so the camera component has to stay that one.
 * `readPicture` is a named export beside it.
 */
const CodeScanner = lazy(loadScanner);

interface ScanSheetProps {
  /** Called with the text of the code. */
  onCode: (text: string) => void;
  onClose: () => void;
}

/** Reads a code from the camera, or from a picture. */
export function ScanSheet({ onCode, onClose }: ScanSheetProps) {
  async function pickFromGallery() {
    const { files } = await pickFiles({ types: ['image/*'] });
    // Without a file there is nothing to read, and the sheet stays open without a toast.
    if (files.length === 0) return;
    // The button works while the camera view is still loading, so the module has to be awaited
    // here too.
    const { readPicture } = await loadScanner();
    // A picture that can't be read becomes undefined, just like one without a code, so both end in
    // the same toast.
    const code = await readPicture(files[0].uri).catch(() => undefined);
    if (code) onCode(code);
    else showToast('There is no code in this picture.');
  }

  return (
    <Overlay place="full" backdrop={Colors.Common_BLACK} label="Scan" onClose={onClose}>
      <View style={styles.page}>
        <Header title="Scan" onBack={onClose} />
        <ScrollView contentContainerStyle={styles.content}>
          <Suspense fallback={<ActivityIndicator color={Colors.Common_White} />}>
            <CodeScanner
              onCode={onCode}
              instead={<Text style={styles.text}>The camera can’t be used.</Text>}
            />
          </Suspense>
          <Text style={styles.text}>
            {'Position the barcode \n within the viewfinder square for scanning.'}
          </Text>
          <ButtonComp
            title="Upload from Gallery"
            onPress={() => void pickFromGallery()}
            btnContainerStyle={styles.button}
          />
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: edges.top,
    paddingBottom: edges.bottom,
    backgroundColor: Colors.Common_BLACK,
  },
  content: { flexGrow: 1, justifyContent: 'center', gap: moderateScale(20) },
  text: {
    ...CommonStyle.fontRegular14White,
    lineHeight: textScale(21),
    textAlign: 'center',
    paddingHorizontal: moderateScale(15),
  },
  button: { marginHorizontal: moderateScale(15) },
});
