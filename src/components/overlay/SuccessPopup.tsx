import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { endToast } from '@/core/device/toast';
import { onBack } from '@/platform/back';

import { Glyph } from '../picture/Glyph';
import { ImageAssets } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { LiveText } from '../text/LiveText';
import { textScale } from '../theme/ScreenSizing';

interface SuccessPopupProps {
  title?: string;
  description?: string;
  buttonText?: string;
  onPress?: () => void;
  /** Draws the action as a button instead of a link with an arrow. */
  showButton?: boolean;
}

/**
 * Covers the screen after a form has been sent. Render it as the last child of the screen. The back key
 * does the same as the button: back in the form, the person would think that nothing was sent.
 */
export function SuccessPopup({
  title = 'Success',
  description = 'Help request submitted successfully.',
  buttonText = 'Back to home',
  onPress = () => undefined,
  showButton = false,
}: SuccessPopupProps) {
  const navigation = useContext(NavigationContext);
  const act = useEffectEvent(() => {
    onPress();
    return true;
  });
  // An earlier toast about an error is no longer true.
  useEffect(endToast, []);
  useEffect(() => {
    navigation?.setOptions({ gestureEnabled: false });
    return onBack(() => act());
  }, [navigation]);

  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <View style={styles.card}>
        <Picture source={ImageAssets.successIcon} fit="contain" style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <LiveText role="alert" style={styles.description}>
          {description}
        </LiveText>
        <PressArea onPress={onPress} style={[styles.action, showButton && styles.button]}>
          <Text style={styles.actionText}>{buttonText}</Text>
          {!showButton && <Glyph name="arrowRight" size={13} color={GREY} />}
        </PressArea>
      </View>
    </View>
  );
}

const GREY = '#666';

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#03030390',
  },
  card: {
    width: '90%',
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 10,
    backgroundColor: '#efefef',
  },
  picture: { width: 100, height: 100 },
  title: { fontFamily: 'RobotoMedium', fontSize: textScale(18), color: '#333' },
  description: {
    fontFamily: 'RobotoLight',
    fontSize: textScale(14),
    color: GREY,
    textAlign: 'center',
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  button: { borderWidth: 1, borderColor: '#aaa', borderRadius: 4 },
  actionText: { fontFamily: 'RobotoLight', fontSize: textScale(13), color: GREY },
});
