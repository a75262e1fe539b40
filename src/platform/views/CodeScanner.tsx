import { CameraView, scanFromURLAsync, useCameraPermissions } from 'expo-camera';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { bringReader } from './codeReader';

/** Reads the first QR code in a picture. Returns undefined if there is none. */
export async function readPicture(uri: string): Promise<string | undefined> {
  await bringReader();
  const [code] = await scanFromURLAsync(uri, ['qr']);
  return code?.data;
}

interface CodeScannerProps {
  /** Called once, with the text of the first code. */
  onCode: (text: string) => void;
  /** Shown if the camera can't be used. */
  instead: ReactNode;
}

/** Shows what the camera sees, in a square. */
export default function CodeScanner({ onCode, instead }: CodeScannerProps) {
  const [permission, ask] = useCameraPermissions();
  const [isReady, setReady] = useState(false);
  const [isBroken, setBroken] = useState(false);
  /** A camera reports the same code again and again. */
  const isTaken = useRef(false);
  useEffect(() => {
    bringReader().then(
      () => setReady(true),
      () => setBroken(true),
    );
    ask().catch(() => setBroken(true));
  }, [ask]);

  if (isBroken || permission?.status === 'denied') return instead;
  return (
    <View style={styles.square}>
      {isReady && permission?.granted && (
        <CameraView
          style={StyleSheet.absoluteFill}
          facing="back"
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => {
            if (isTaken.current) return;
            isTaken.current = true;
            onCode(data);
          }}
          onMountError={() => setBroken(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ square: { width: '100%', aspectRatio: 1, overflow: 'hidden' } });
