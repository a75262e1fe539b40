/*
 * Shows one story with its pictures, its text and a button to save it. The title, the location and
 * the pictures come from shown, which can be an entry of a list, while the date, the text and the
 * button wait for the loaded story. Saving goes through saveNews and then requests the story
 * again.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { RichText } from '@/components/text/RichText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale, width } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { NewsDetail } from '@/core/records/news';
import type { ScreenProps } from '@/navigation/routes';

import { GetNewsDetails } from './data';
import { isSaved, saveNews } from './saving';
import { storyInLists } from './storyInLists';
import { updatedAt, wordsOf } from './texts';
import { useLettingGo } from './useLettingGo';

/** A story. Until it is loaded, its title and picture are taken from the list that led here. */
export function TopStoryDetail({ route }: ScreenProps<'TopStoryDetail'>) {
  const { newsId } = route.params;
  const { value: story, failed, refreshing, reload } = useStored(GetNewsDetails, newsId);
  useLettingGo('GET_NEWS_DETAILS');

  // Takes the loaded story because saveNews is given its saved value, which is why there is no
  // button before the story is loaded. The new request has to wait for saveNews: started earlier,
  // it could still read the old state. If saveNews throws, nothing is requested.
  const save = async ({ saved }: NewsDetail) => {
    await saveNews({ id: newsId, saved });
    void GetNewsDetails(newsId);
  };
  // The loaded story wins as soon as it exists. If neither source has the story, shown is
  // undefined: the page gets no title, pulling to refresh is disabled, and just the Loaded block
  // remains in the page.
  const shown = story ?? storyInLists(newsId);
  return (
    <Page
      title={shown?.location}
      actions={
        story && (
          <HeaderIcon
            picture={isSaved(story) ? ImageAssets.saveFilled : ImageAssets.newsSaveWithoutBorder}
            label={isSaved(story) ? 'Saved' : 'Save'}
            onPress={() => void save(story)}
          />
        )
      }
    >
      <ScrollView
        refreshControl={
          <PullToRefresh enabled={!!shown} refreshing={refreshing} onRefresh={reload} />
        }
        contentContainerStyle={styles.page}
      >
        {shown && (
          <>
            <Text role="heading" style={styles.title}>
              {wordsOf(shown.title)}
            </Text>
            <Text style={CommonStyle.fontRegular13Grey7070}>
              {story ? `${updatedAt(story.updated_date)}, ${story.location}` : ' '}
            </Text>
            <StoryPictures paths={shown.file_names} />
          </>
        )}
        <Loaded
          value={story}
          failed={failed}
          failedText="The story could not be loaded."
          onRetry={reload}
        >
          {({ description }) => <RichText html={description} style={styles.text} />}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

/**
 * An empty list of paths gives false, which React renders as nothing, so no empty pager takes up
 * room.
 */
const StoryPictures = ({ paths }: { paths: string[] }) =>
  paths.length > 0 && (
    <Pager
      pages={paths}
      width={SIZE.width}
      turnsAfter={2}
      dots="red"
      dotsStyle={styles.dots}
      renderPage={(path) => <Picture source={path} style={[SIZE, styles.picture]} />}
    />
  );

/**
 * The 34 is the page padding of 17 on both sides, so the two have to change together. With a width
 * of 360 a picture is 326 by 200, because the height is taken from the full width and not from the
 * reduced one.
 */
const SIZE = { width: width - 34, height: width / 1.8 };

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: moderateScale(14), padding: 17, paddingBottom: moderateScale(40) },
  title: { ...CommonStyle.pageHeadingBlack, fontSize: textScale(26), color: Colors.TabActivate },
  picture: { borderRadius: moderateScale(10) },
  dots: { paddingTop: moderateScale(10) },
  text: { ...CommonStyle.fontRegular16Grey, lineHeight: textScale(26) },
});
