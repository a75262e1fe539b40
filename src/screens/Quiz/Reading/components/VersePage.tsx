/*
 * Lays out one verse, with its name in the header and again above the text. Only the name and the
 * text scroll; `bar` and `children` come after the scroll view and stay in place. The caller owns
 * the verse and supplies the controls.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { LiveText } from '@/components/text/LiveText';
import { RichText } from '@/components/text/RichText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import type { BibleVerse } from '@/core/records/bible';

interface VersePageProps {
  verse: BibleVerse;
  onBack?: () => void;
  busy?: boolean;
  /** Shown at the right end of the header. */
  time?: ReactNode;
  /** Shown below the text. */
  bar?: ReactNode;
  children?: ReactNode;
}

/** A verse in large letters. */
export function VersePage({ verse, onBack, busy, time, bar, children }: VersePageProps) {
  const text = useRef<ScrollViewInstance>(null);
  // React keeps the same ScrollView when the verse changes, so without this the next verse would
  // open at the old scroll position. Verses are compared by reference, so a new object with the
  // same content also scrolls to the top.
  useEffect(() => text.current?.scrollTo({ y: 0, animated: false }), [verse]);
  return (
    <Page
      busy={busy}
      header={
        <Header title={verse.name} onBack={onBack}>
          {time}
        </Header>
      }
    >
      <ScrollView ref={text} contentContainerStyle={styles.page}>
        <LiveText role="heading" style={CommonStyle.pageHeadingBlack}>
          {verse.name}
        </LiveText>
        <RichText html={verse.description} style={styles.text} />
      </ScrollView>
      {bar}
      {children}
    </Page>
  );
}

/**
 * The line height is derived from this too, so both grow together: a size of 20 gives 32.
 */
const SIZE = textScale(20);

const styles = StyleSheet.create({
  page: { gap: moderateScale(14), padding: moderateScale(20), paddingTop: moderateScale(26) },
  text: {
    fontFamily: 'Sylfaen',
    fontSize: SIZE,
    lineHeight: SIZE * 1.6,
    color: Colors.TabActivate,
  },
});
