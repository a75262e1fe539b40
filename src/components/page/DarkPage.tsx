import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';

import type { Busy } from '@/core/hooks/useSubmit';
import { textSize, textZoom } from '@/platform/screen/window';

import { FormPage } from '../keyboard/FormPage';
import { useKeyboardShown } from '../keyboard/useKeyboardShown';
import { ProgressBar } from '../overlay/ProgressBar';
import { ImageAssets } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { moderateScale, textScale, width } from '../theme/ScreenSizing';
import { Header, type HeaderProps } from './Header';

/** The margin on the left and on the right. */
export const PAGE_MARGIN = moderateScale(24);

interface DarkPageProps {
  /** Can contain line breaks. */
  heading: string;
  /** Shows an arrow before the heading. It returns to the previous screen. */
  hasArrow?: boolean;
  /** Changes the row with the heading, for example what the arrow does. */
  header?: Pick<HeaderProps, 'onBack' | 'hideArrow'>;
  /** A text below the heading. */
  text?: string;
  /** Centres a short form vertically instead of showing it at the top. */
  centred?: boolean;
  /** Covers the page with a spinner while a request is running. */
  busy?: Busy;
  /** Shown at the lower edge. It moves up when the keyboard opens. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A page with a form on the dark background picture, like all pages before the login. */
export function DarkPage({
  heading,
  hasArrow = false,
  header,
  text,
  centred = false,
  busy = false,
  footer,
  children,
}: DarkPageProps) {
  const typing = useKeyboardShown();
  return (
    <View style={styles.fill}>
      <Picture source={ImageAssets.wrapperImg} priority="high" style={StyleSheet.absoluteFill} />
      <KeyboardAvoidingView behavior="padding" style={styles.room}>
        <FormPage contentContainerStyle={styles.page}>
          <View style={[styles.form, centred && styles.centred]}>
            <View style={styles.head}>
              {hasArrow ? (
                <Header {...header} title={heading} style={styles.header} />
              ) : (
                <Text
                  role="heading"
                  style={[CommonStyle.mainHeading, { fontSize: sizeOf(heading) }]}
                >
                  {heading}
                </Text>
              )}
              {text !== undefined && (
                <Text style={[CommonStyle.subHeader, styles.text]}>{text}</Text>
              )}
            </View>
            {children}
          </View>
          {!typing && footer}
        </FormPage>
      </KeyboardAvoidingView>
      {busy && <ProgressBar busy={busy} />}
    </View>
  );
}

/** Keeps the longest word of a heading on one line. A letter is about half as wide as high. */
function sizeOf(heading: string) {
  const longest = Math.max(...heading.split(/\s+/).map((word) => word.length));
  const widest = (width - 2 * PAGE_MARGIN) / (longest * 0.53);
  // A phone enlarges what it is given.
  return Math.min(textScale(29), (widest * textZoom) / textSize);
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.GRADIENT_COLOR2 },
  room: { flex: 1 },
  page: {
    flexGrow: 1,
    paddingTop: edges.top + moderateScale(36),
    paddingBottom: edges.bottom + moderateScale(24),
    paddingHorizontal: PAGE_MARGIN,
  },
  form: { flexGrow: 1, gap: moderateScale(14) },
  centred: { justifyContent: 'center' },
  // The colour is transparent instead of the view: some browsers would cut the lower parts of letters.
  text: { opacity: 1, color: Colors.WHITE_OPACITY_8 },
  // At the same height and as wide as the headers of other pages.
  header: {
    marginTop: moderateScale(-28),
    marginBottom: moderateScale(-14),
    marginHorizontal: -PAGE_MARGIN,
    paddingHorizontal: PAGE_MARGIN,
  },
  head: { gap: moderateScale(8), marginBottom: moderateScale(14) },
});
