import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { endToast } from '@/core/device/toast';

import { Glyph } from '../picture/Glyph';
import { ImageAssets } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { LiveText } from '../text/LiveText';
import { textScale } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

interface SuccessPopupProps {
  title?: string;
  description?: string;
  buttonText?: string;
  onPress?: () => void;
  /** Draws the action as a button instead of a link with an arrow. */
  showButton?: boolean;
}

/**
 * Covers the screen after a form has been sent. The back key does the same as the button: back in the form, the
 * person would think that nothing was sent.
 */
export function SuccessPopup({
  title = 'Success',
  description = 'Help request submitted successfully.',
  buttonText = 'Back to home',
  onPress = () => undefined,
  showButton = false,
}: SuccessPopupProps) {
  // An earlier toast about an error is no longer true.
  useEffect(endToast, []);

  return (
    <Overlay place="full" backdrop="#03030390" label={title} onClose={onPress} ignoresTapBeside>
      <View style={styles.layer}>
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
    </Overlay>
  );
}

const GREY = '#666';

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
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
