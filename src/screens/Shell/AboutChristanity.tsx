import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { CommonStyle } from '@/components/CommonStyle';
import { Pictures } from '@/components/ImageAssets';
import { Picture } from '@/components/Picture';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { ApiList } from '@/core/ApiList';
import { actuatedNormalize } from '@/core/AppUtils';
import { ConstantData } from '@/core/ConstantData';
import { ask } from '@/core/request';
import { showToast } from '@/core/toast';
import { isConnected } from '@/platform/network';

import { ServerPage } from './components/ServerPage';

/** The server's page about the faith, for whoever would like to know more. */
export function AboutChristanity() {
  useEffect(() => void reachServer(), []);
  return (
    <ScreenWrapper>
      <Picture source={Pictures.login_background} priority="high" style={StyleSheet.absoluteFill} />
      <View style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}>
        <BackArrowHeaderNew title="About Christanity" titleStyle={styles.title} />
        <View style={CommonStyle.whiteFlex}>
          <ServerPage path="about-christianity?ismobile=yes" title="About Christanity" />
        </View>
      </View>
    </ScreenWrapper>
  );
}

/** The page comes by itself; this says why where it can't. */
async function reachServer() {
  const connected = await isConnected().catch(() => null);
  if (connected) await ask({ path: ApiList.GET_ABOUT_CHRISTANITY, token: 'none' });
  else showToast(ConstantData.MESSAGE_NO_INTERNET);
}

const styles = StyleSheet.create({ title: { fontSize: actuatedNormalize(24) } });
