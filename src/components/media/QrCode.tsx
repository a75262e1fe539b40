import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { qrPath } from './qrPath';

export interface QrCodeProps {
  /** The text inside the code. */
  text: string;
  /** The name for screen readers, such as "QR code of ticket 12". */
  label: string;
  /** The width and the height. */
  size: number;
}

/** A black QR code. Cameras can read it only on a white background with some space around it. */
export function QrCode({ text, label, size }: QrCodeProps) {
  const { path, side } = qrPath(text);
  return (
    <View accessible role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Path d={path} />
      </Svg>
    </View>
  );
}
