/*
 * Covers the screen with a picture, a heading, a text and whatever the caller adds below them. It
 * holds no state: the parent decides when it is there. The cross stands outside the ScrollView and
 * so stays in reach while long content moves.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text } from 'react-native';

import { CommonStyle } from './CommonStyle';
import { GradientWrapper } from './GradientWrapper';
import { ImageAssets, type PictureSource } from './ImageAssets';
import { Overlay } from './Overlay';
import { Picture } from './Picture';
import { PressArea } from './PressArea';
import { moderateScale, textScale, width } from './ScreenSizing';

interface SuccessPanelProps {
  /**
   * Names the overlay for screen readers as well as being the heading.
   */
  title: string;
  text: string;
  /**
   * Fitted whole into a square of 0.55 of the width, such as 220 on a width of 400.
   */
  picture: PictureSource;
  /**
   * Given to the cross and to Overlay alike. It has to take the panel away, since nothing here
   * hides it.
   */
  onClose: () => void;
  /** The way on. */
  children: ReactNode;
}

/** Fills the screen with something that went well. */
export const SuccessPanel = ({ title, text, picture, onClose, children }: SuccessPanelProps) => (
  <Overlay place="full" onClose={onClose} label={title}>
    <GradientWrapper>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Image source={ImageAssets.cancel} style={styles.cross} />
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
 * In `body`, `flexGrow` lets short content fill the height and be centred, while longer content
 * grows past it and scrolls; a fixed height would prevent that.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: moderateScale(15) },
  cross: { width: moderateScale(30), height: moderateScale(30) },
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
