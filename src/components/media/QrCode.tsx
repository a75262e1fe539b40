import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { qrPath } from './qrPath';

export interface QrCodeProps {
  /** What a camera reads. */
  text: string;
  /** What it stands for, such as "QR code of ticket 12". */
  label: string;
  /** Side of the drawing. */
  size: number;
}

/** A QR code in black, for a white ground with some room around it. */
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
