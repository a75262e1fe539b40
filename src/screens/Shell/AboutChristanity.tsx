/*
 * Shows a web page under a header, over a full-screen picture, and on mounting also sends a
 * request of its own whose answer is dropped. The two run independently: `ServerPage` loads the
 * page and offers the retry, while `reachServer` can do no more than show a toast.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/page/BackArrowHeaderNew';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { actuatedNormalize } from '@/core/text/AppUtils';
import { ConstantData } from '@/core/text/ConstantData';
import { isConnected } from '@/platform/system/network';

import { ServerPage } from './components/ServerPage';

/** Shows the server's page about Christianity. */
export function AboutChristanity() {
  // The empty list runs this once per mount. `void` drops the promise, because an effect may
  // return nothing but a cleanup function.
  useEffect(() => void reachServer(), []);
  return (
    <ScreenWrapper>
      <Picture source={ImageAssets.wrapperImg} priority="high" style={StyleSheet.absoluteFill} />
      <View style={[CommonStyle.displayFlex, CommonStyle.statusBarPaddingTop]}>
        <BackArrowHeaderNew title="About Christanity" titleStyle={styles.title} />
        <View style={CommonStyle.whiteFlex}>
          <ServerPage path="about-christianity?ismobile=yes" title="About Christanity" />
        </View>
      </View>
    </ScreenWrapper>
  );
}

/** Shows a toast if the server can't be reached. The page itself loads without this request. */
async function reachServer() {
  // A check that throws becomes null, which is handled like being offline: a toast and no request.
  const connected = await isConnected().catch(() => null);
  if (connected) await ask({ path: ApiList.GET_ABOUT_CHRISTANITY, token: 'none' });
  else showToast(ConstantData.MESSAGE_NO_INTERNET);
}

const styles = StyleSheet.create({ title: { fontSize: actuatedNormalize(24) } });
