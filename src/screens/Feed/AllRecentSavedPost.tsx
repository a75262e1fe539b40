import { View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { CommonStyle } from '@/components/CommonStyle';
import { GradientWrapper } from '@/components/GradientWrapper';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { ApiList } from '@/core/ApiList';

import { SavedPostList } from './components/SavedPostList';
import { useSavedPosts } from './useSavedPosts';

/** Everything that the member has saved. */
export function AllRecentSavedPost() {
  const saved = useSavedPosts({ path: ApiList.RECENTALLPOST });
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <BackArrowHeaderNew title="Most Recent" />
        <View style={CommonStyle.whiteFlex}>
          <SavedPostList {...saved} />
        </View>
      </GradientWrapper>
      {saved.layer}
    </ScreenWrapper>
  );
}
