import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Busy } from '@/core/hooks/useSubmit';

import { FormPage } from '../keyboard/FormPage';
import { useKeyboardShown } from '../keyboard/useKeyboardShown';
import { ProgressBar } from '../overlay/ProgressBar';
import { Pictures } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';
import { Header, type HeaderProps } from './Header';

/** At both sides of the page. */
export const PAGE_MARGIN = moderateScale(24);

interface DarkPageProps {
  /** May have line breaks. */
  heading: string;
  /** Puts an arrow before the heading, which returns to the previous screen. */
  hasArrow?: boolean;
  /** How that row differs, such as where the arrow leads. */
  header?: Pick<HeaderProps, 'onBack' | 'hideArrow'>;
  /** The dim line below the heading. */
  text?: string;
  /** Lays a short form in the middle of the page instead of at its top. */
  centred?: boolean;
  /** Covers the page while an answer is awaited. */
  busy?: Busy;
  /** Stands at the lower edge and gives way to the keyboard. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A form on the dark background picture, as all are before somebody is signed in. */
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
      <Picture source={Pictures.login_background} priority="high" style={StyleSheet.absoluteFill} />
      <FormPage centred={centred} contentContainerStyle={styles.page}>
        <View style={[styles.form, centred && styles.centred]}>
          <View style={styles.head}>
            {hasArrow ? (
              <Header {...header} title={heading} style={styles.header} />
            ) : (
              <Text role="heading" style={CommonStyle.mainHeading}>
                {heading}
              </Text>
            )}
            {text !== undefined && <Text style={[CommonStyle.subHeader, styles.text]}>{text}</Text>}
          </View>
          {children}
        </View>
        {!typing && footer}
      </FormPage>
      {busy && <ProgressBar busy={busy} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.GRADIENT_COLOR2 },
  page: {
    flexGrow: 1,
    paddingTop: edges.top + moderateScale(36),
    paddingBottom: edges.bottom + moderateScale(24),
    paddingHorizontal: PAGE_MARGIN,
  },
  form: { flexGrow: 1, gap: moderateScale(14) },
  centred: { justifyContent: 'center' },
  // A text that is translucent as a whole loses its descenders in some browsers.
  text: { opacity: 1, color: Colors.White_Opacity_68 },
  // As high and as wide as the headers of other pages.
  header: {
    marginTop: moderateScale(-28),
    marginBottom: moderateScale(-14),
    marginHorizontal: -PAGE_MARGIN,
    paddingHorizontal: PAGE_MARGIN,
  },
  head: { gap: moderateScale(8), marginBottom: moderateScale(14) },
});
