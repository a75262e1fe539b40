import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { actuatedNormalize } from '@/core/text/AppUtils';

import type { PictureSource } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

interface DialogProps {
  title: string;
  /** Shown below the title. */
  picture?: PictureSource;
  text?: string;
  confirmText?: string;
  cancelText?: string;
  /** A third button, before the one that confirms. */
  other?: { text: string; onPress: () => void };
  /** Without `onConfirm` the dialog is a message without buttons. */
  onConfirm?: () => void;
  /** For example while a field in the dialog is empty. */
  confirmDisabled?: boolean;
  onCancel: () => void;
  /** Called by the back key and by a tap beside the dialog. By default they call `onCancel`. */
  onClose?: () => void;
  /** Shown between the text and the buttons. */
  children?: ReactNode;
}

/** A question with buttons for the answers, or a message without buttons. Open while it is mounted. */
export function Dialog({
  title,
  picture,
  text,
  confirmText = 'Confirm',
  cancelText = 'Cancel',
  other,
  onConfirm,
  confirmDisabled = false,
  onCancel,
  onClose = onCancel,
  children,
}: DialogProps) {
  return (
    <Overlay onClose={onClose} label={title}>
      <View style={styles.card}>
        <ScrollView style={styles.place} contentContainerStyle={styles.body}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {picture !== undefined && (
            <Picture source={picture} fit="contain" style={styles.picture} />
          )}
          {text !== undefined && <Text style={styles.text}>{text}</Text>}
          {children}
        </ScrollView>
        {onConfirm && (
          <View style={styles.bar}>
            <PressArea onPress={onCancel} style={[styles.button, other && styles.apart]}>
              <Text style={styles.cancel}>{cancelText}</Text>
            </PressArea>
            {other && (
              <PressArea onPress={other.onPress} style={[styles.button, styles.otherButton]}>
                <Text style={[styles.confirm, styles.other]}>{other.text}</Text>
              </PressArea>
            )}
            <PressArea
              disabled={confirmDisabled}
              onPress={onConfirm}
              style={[
                styles.button,
                styles.confirmButton,
                confirmDisabled && styles.disabledButton,
              ]}
            >
              <Text style={styles.confirm}>{confirmText}</Text>
            </PressArea>
          </View>
        )}
      </View>
    </Overlay>
  );
}

const RADIUS = 30;

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    marginHorizontal: 20,
    borderRadius: RADIUS,
    backgroundColor: Colors.Common_White,
    overflow: 'hidden',
  },
  // A long text scrolls, and the buttons stay visible.
  place: { flexGrow: 0 },
  body: {
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(24),
    paddingTop: moderateScale(26),
    paddingBottom: moderateScale(24),
  },
  title: {
    fontFamily: 'RobotoMedium',
    fontSize: actuatedNormalize(16),
    color: Colors.TabActivate,
  },
  picture: { alignSelf: 'center', width: moderateScale(110), height: moderateScale(110) },
  text: {
    fontFamily: 'RobotoRegular',
    fontSize: actuatedNormalize(14),
    lineHeight: actuatedNormalize(14) * 1.4,
    color: Colors.GREY4A4A,
  },
  bar: {
    minHeight: 70,
    flexDirection: 'row',
    // With large texts, each button needs a line of its own.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: moderateScale(8),
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(18),
    backgroundColor: Colors.BottomLightGreyColor,
  },
  button: {
    minWidth: 80,
    minHeight: 40,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(15),
    borderRadius: 10,
  },
  apart: { marginRight: 'auto' },
  otherButton: { borderWidth: 1, borderColor: Colors.Common_Red },
  other: { color: Colors.Common_Red },
  confirmButton: { backgroundColor: Colors.Common_Red },
  disabledButton: { opacity: 0.7 },
  cancel: {
    fontFamily: 'RobotoRegular',
    fontSize: actuatedNormalize(14),
    color: Colors.GREY4A4A,
  },
  confirm: {
    fontFamily: 'RobotoMedium',
    fontSize: actuatedNormalize(14),
    color: Colors.Common_White,
  },
});
