/*
 * Shows the introduction as pages that can be swiped or stepped through, and then goes to the
 * sign-in screen. `page` is the one state: the pager reports swipes through `onPage`, and the Next
 * button raises it, so both stay in step.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { storage } from '@/core/device/storage';
import { replace } from '@/navigation/open';

import { OnBoardingOne, OnBoardingThree, OnBoardingTwo } from './OnBoardingPages';

/**
 * In the order shown. The last page is found from the length, so a page can be added here alone.
 */
const PAGES = [OnBoardingOne, OnBoardingTwo, OnBoardingThree];

/** Introduces the app at its first start. */
export function OnBoardingMain() {
  const [page, setPage] = useState(0);

  const goOn = () => {
    // With three pages, Next goes from 0 to 1 and from 1 to 2. On page 2 the test fails, and the
    // steps below end the introduction.
    if (page < PAGES.length - 1) return setPage(page + 1);
    // Not awaited, so the sign-in screen doesn't wait for the storage.
    void storage.keep('ISFIRSTTIMEVIST', 'true');
    replace('Login');
  };

  return (
    <View style={styles.screen}>
      <Pager
        pages={PAGES}
        renderPage={(Page) => <Page />}
        page={page}
        onPage={setPage}
        dots="white"
        dotsStyle={styles.dots}
        style={styles.screen}
      />
      <View style={styles.controls}>
        <PressArea onPress={() => replace('Login')}>
          <Text style={CommonStyle.fontMedium16White}>Skip</Text>
        </PressArea>
        <PressArea label="Next" onPress={goOn}>
          <Icon source={Pictures.next} size={32} color={Colors.Common_White} />
        </PressArea>
      </View>
    </View>
  );
}

const MARGIN = moderateScale(24);

/** At the bottom of the screen, on top of the pages. */
const bottom = {
  position: 'absolute',
  bottom: edges.bottom + MARGIN,
  height: moderateScale(32),
} as const;

/**
 * The dots and the controls share `bottom`, which keeps them at one height on opposite sides,
 * above the phone's lower safe area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.GRADIENT_COLOR2 },
  dots: { ...bottom, left: MARGIN },
  controls: {
    ...bottom,
    right: MARGIN,
    ...inRow(28),
  },
});
