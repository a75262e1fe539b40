import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View, type ViewInstance } from 'react-native';

import { useBackKey } from '@/core/hooks/useBackKey';
import { useNativeDriver } from '@/platform/screen/animation';

import { Icon } from '../picture/Icon';
import { Pictures, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface Offer {
  label: string;
  picture: PictureSource;
  onPress: () => void;
}

interface FloatingMenuProps {
  /** The name of the round button, for screen readers. */
  label: string;
  offers: readonly Offer[];
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  /** The distance from the lower edge. */
  bottom: number;
  /** For a light background behind the open menu. */
  light?: boolean;
}

export const FLOATING_BUTTON = 56;

/**
 * A round button that floats over a page, and opens a menu of buttons above it. Their labels have no background
 * of their own: `BehindMenu` fades the page behind them.
 */
export function FloatingMenu({
  label,
  offers,
  isOpen,
  setOpen,
  bottom,
  light = false,
}: FloatingMenuProps) {
  const button = useRef<ViewInstance>(null);
  const close = () => {
    setOpen(false);
    button.current?.focus();
  };
  useBackKey(isOpen ? close : undefined);
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom }]}>
      <PressArea
        ref={button}
        label={isOpen ? 'Close menu' : label}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.button}
      >
        <Icon
          source={isOpen ? Pictures.floating_close : Pictures.floatingplus}
          size={isOpen ? 24 : 28}
        />
      </PressArea>
      {isOpen && <Offers offers={offers} light={light} close={close} />}
    </View>
  );
}

interface OffersProps extends Required<Pick<FloatingMenuProps, 'offers' | 'light'>> {
  close: () => void;
}

function Offers({ offers, light, close }: OffersProps) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 160, useNativeDriver }).start();
  }, [shown]);
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });

  return (
    <Animated.View style={[styles.offers, { opacity: shown, transform: [{ translateY: rise }] }]}>
      {offers.map(({ label, picture, onPress }) => (
        <PressArea
          key={label}
          onPress={() => {
            close();
            onPress();
          }}
          style={styles.offer}
        >
          <Text style={[CommonStyle.fontMedium14White, light && styles.redText]}>{label}</Text>
          <View style={[styles.offerButton, light && styles.greyButton]}>
            <Icon source={picture} size={20} color={Colors.Common_White} />
          </View>
        </PressArea>
      ))}
    </Animated.View>
  );
}

const OFFER = 40;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: moderateScale(18),
    // The menu is above the button, but comes after it for the Tab key.
    flexDirection: 'column-reverse',
    alignItems: 'flex-end',
  },
  button: {
    width: FLOATING_BUTTON,
    height: FLOATING_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: FLOATING_BUTTON / 2,
    backgroundColor: Colors.Common_Red,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  offers: {
    alignItems: 'flex-end',
    gap: 4,
    marginBottom: 12,
    marginRight: (FLOATING_BUTTON - OFFER) / 2,
  },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  offerButton: {
    width: OFFER,
    height: OFFER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: OFFER / 2,
    backgroundColor: Colors.Common_Red,
  },
  greyButton: { backgroundColor: Colors.BottomGreyColor },
  redText: { color: Colors.Common_Red },
});
