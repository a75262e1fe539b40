/*
 * Puts a closing cross above a scrolling column of picture, title, text and the caller's buttons,
 * all inside a full-size `Overlay`. The cross is outside the `ScrollView`, so it stays in place
 * while the rest scrolls.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Icon } from '../picture/Icon';
import { ImageAssets, type PictureSource } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { GradientWrapper } from '../theme/GradientWrapper';
import { moderateScale, textScale, width } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

interface SuccessPanelProps {
  /**
   * Serves as the visible heading and as the label of the layer.
   */
  title: string;
  text: string;
  picture: PictureSource;
  /**
   * Shared by the cross and `Overlay`. The panel has no open state of its own, so it stays until
   * the caller stops rendering it.
   */
  onClose: () => void;
  /** Buttons that lead to the next screen. */
  children: ReactNode;
}

/** Fills the screen with a message about a success. */
export const SuccessPanel = ({ title, text, picture, onClose, children }: SuccessPanelProps) => (
  <Overlay place="full" onClose={onClose} label={title}>
    <GradientWrapper>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Icon source={ImageAssets.cancel} size={30} />
      </PressArea>
      <ScrollView contentContainerStyle={styles.body}>
        <Picture source={picture} fit="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {children}
      </ScrollView>
    </GradientWrapper>
  </Overlay>
);

/**
 * `flexGrow` lets the body fill the height, so short content is centred, yet it can still grow
 * beyond the screen and scroll. The picture is a square of 55% of `width`: 220 for a `width` of
 * 400.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: moderateScale(15) },
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: moderateScale(14),
    paddingHorizontal: moderateScale(34),
    paddingBottom: moderateScale(60),
  },
  picture: { alignSelf: 'center', width: width * 0.55, height: width * 0.55 },
  title: { ...CommonStyle.pageHeadingWhite, textAlign: 'center' },
  text: { ...CommonStyle.fontRegular14White, lineHeight: textScale(21), textAlign: 'center' },
});
