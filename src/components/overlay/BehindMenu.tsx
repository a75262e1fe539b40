import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { outOfReach } from './outOfReach';

interface BehindMenuProps {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  /** Fades the page to white instead of black. */
  light?: boolean;
  children: ReactNode;
}

/** The page behind a `FloatingMenu`. While that is open, the page fades, and a press anywhere closes the menu. */
export const BehindMenu = ({ isOpen, setOpen, light = false, children }: BehindMenuProps) => (
  <>
    <View style={CommonStyle.displayFlex} {...outOfReach(isOpen)}>
      {children}
    </View>
    {isOpen && (
      <Pressable
        tabIndex={-1}
        accessible={false}
        onPress={() => setOpen(false)}
        style={[styles.veil, light && styles.light]}
      />
    )}
  </>
);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Common_BLACK_70 },
  light: { backgroundColor: Colors.WHITE_OPACITY_8 },
});
