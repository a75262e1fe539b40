import { type StyleProp, Text, type TextStyle } from 'react-native';

import { Colors } from '../theme/Colors';

/** The character of each icon in the icon font. */
const signs = {
  arrowRight: 0xf178,
  check: 0xf00c,
  checkCircle: 0xf058,
  chevronLeft: 0xf053,
  chevronRight: 0xf054,
  close: 0xf00d,
  exclamation: 0xf12a,
  globe: 0xf0ac,
  infoCircle: 0xf05a,
  lock: 0xf023,
  people: 0xf0c0,
  plug: 0xf1e6,
  refresh: 0xf021,
  sound: 0xf028,
  soundOff: 0xf026,
} as const;

interface GlyphProps {
  name: keyof typeof signs;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A small icon from the icon font. Screen readers ignore it. */
export function Glyph({ name, size, color = Colors.TabActivate, style }: GlyphProps) {
  return (
    <Text
      aria-hidden
      importantForAccessibility="no"
      style={[{ fontFamily: 'FontAwesome', fontSize: size, lineHeight: size * 1.2, color }, style]}
    >
      {String.fromCharCode(signs[name])}
    </Text>
  );
}
