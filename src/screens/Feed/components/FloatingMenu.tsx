import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View, type ViewInstance } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { open } from '@/navigation/open';
import { TAB_BAR_SPACE } from '@/navigation/useTabBar';
import { onBack } from '@/platform/back';

interface FloatingMenuProps {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

const items = [
  { label: 'Prayer Request', picture: Pictures.float_prayer, route: 'PrayerRequest' },
  { label: 'Help Request', picture: Pictures.float_help, route: 'HelpRequest' },
  { label: 'Testimony', picture: Pictures.float_testimony, route: 'MyTestimony' },
  { label: 'Post', picture: Pictures.float_post, route: 'CreatePost' },
] as const;

/** The round button above the tab bar, and what it offers to write. */
export function FloatingMenu({ isOpen, setOpen }: FloatingMenuProps) {
  const button = useRef<ViewInstance>(null);
  const close = useCallback(() => {
    setOpen(false);
    button.current?.focus();
  }, [setOpen]);
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <PressArea
        ref={button}
        label={isOpen ? 'Close menu' : 'Write something'}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.button}
      >
        <Icon
          source={isOpen ? Pictures.floating_close : Pictures.floatingplus}
          size={isOpen ? 24 : 28}
        />
      </PressArea>
      {isOpen && <Items close={close} />}
    </View>
  );
}

function Items({ close }: { close: () => void }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 160, useNativeDriver: true }).start();
  }, [shown]);
  useEffect(
    () =>
      onBack(() => {
        close();
        return true;
      }),
    [close],
  );
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });

  return (
    <Animated.View style={[styles.items, { opacity: shown, transform: [{ translateY: rise }] }]}>
      {items.map(({ label, picture, route }) => (
        <PressArea
          key={route}
          onPress={() => {
            close();
            open(route);
          }}
          style={styles.item}
        >
          <Text style={CommonStyle.fontMedium14White}>{label}</Text>
          <View style={styles.itemButton}>
            <Icon source={picture} size={20} color={Colors.Common_White} />
          </View>
        </PressArea>
      ))}
    </Animated.View>
  );
}

const BUTTON = 56;
const ITEM = 40;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: moderateScale(18),
    bottom: TAB_BAR_SPACE,
    // The Tab key comes from the button to what it offers.
    flexDirection: 'column-reverse',
    alignItems: 'flex-end',
  },
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: Colors.Common_Red,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  items: { alignItems: 'flex-end', gap: 4, marginBottom: 12, marginRight: (BUTTON - ITEM) / 2 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  itemButton: {
    width: ITEM,
    height: ITEM,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ITEM / 2,
    backgroundColor: Colors.Common_Red,
  },
});
