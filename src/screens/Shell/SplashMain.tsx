import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { storage } from '@/core/device/storage';
import { replace, resetTo } from '@/navigation/open';

const SHOWN_FOR = 2000;

/**
 * Shows the title picture of the app for two seconds. Then it opens the home tabs, or the introduction if
 * nobody is signed in.
 */
export function SplashMain() {
  useFocusEffect(leadOn);
  return (
    <Picture
      source={Pictures.splash_group_main}
      fit="fill"
      priority="high"
      style={StyleSheet.absoluteFill}
    />
  );
}

function leadOn() {
  let timer: ReturnType<typeof setTimeout>;
  let left = false;
  void storage.find('is_login').then((flag) => {
    if (left) return;
    const next = () =>
      flag === 'true' ? resetTo('BottomTabNavigation') : replace('OnBoardingMain');
    timer = setTimeout(next, SHOWN_FOR);
  });
  return () => {
    left = true;
    clearTimeout(timer);
  };
}
