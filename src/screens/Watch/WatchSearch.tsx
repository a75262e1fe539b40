/*
 * Connects the search in `findVideos` with `FindingPage`, and keeps no state of its own. Each
 * video that is found becomes a row with its picture and main title, and a press hands the whole
 * record to `watchVideo`.
 */
import { StyleSheet, View } from 'react-native';

import { FindingPage } from '@/components/list/FindingPage';
import { MediaRow } from '@/components/media/MediaRow';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { findVideos, stillOf, watchVideo } from './data';

/** Searches for films and series at each letter that is typed. */
export const WatchSearch = () => (
  <FindingPage
    find={findVideos}
    idOf={({ media_id }) => media_id}
    hint={'Search and Explore your \n favorite testimonials'}
    emptyText="No videos found."
    renderItem={(content) => (
      <MediaRow
        source={stillOf(content)}
        title={content.main_title}
        onPress={() => watchVideo(content)}
        end={
          <View style={styles.arrow}>
            <Icon source={ImageAssets.rightarrow} size={16} />
          </View>
        }
      />
    )}
  />
);

/**
 * The arrow has no press handler; the video opens through the `onPress` of the row.
 */
const styles = StyleSheet.create({ arrow: { paddingHorizontal: moderateScale(9) } });
