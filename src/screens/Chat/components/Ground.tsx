import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { RedGround } from '@/components/theme/RedGround';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface GroundProps {
  isOwn: boolean;
  /** By default only the member's own messages are red. */
  red?: boolean;
  children: ReactNode;
}

/** The coloured shape behind a message. Its one sharp corner points to the author. */
export function Ground({ isOwn, red = isOwn, children }: GroundProps) {
  const Paper = red ? RedGround : View;
  return (
    <Paper style={[styles.ground, isOwn ? styles.own : styles.partners, !red && styles.grey]}>
      {children}
    </Paper>
  );
}

const styles = StyleSheet.create({
  ground: {
    // A word may be longer than the line.
    maxWidth: '100%',
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(9),
    borderRadius: moderateScale(16),
  },
  own: { borderBottomRightRadius: 0 },
  partners: { borderBottomLeftRadius: 0 },
  grey: { backgroundColor: Colors.GREYE9E9 },
});
