/*
 * Loads the details of one video by its `media_id`, and shows them as texts with headings.
 * `useLoad` gives the data to `Loaded`, which renders the parts from it. The table `parts` sets
 * the headings and their order.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { watchDetails } from '@/core/records/watch';
import type { ScreenProps } from '@/navigation/routes';

/**
 * Pairs of a heading and the key of its text. `as const` keeps the keys as literal types, so that
 * `details[name]` is checked against the record.
 */
const parts = [
  ['Description', 'description'],
  ['Genere', 'general'],
  ['Cast', 'cast'],
  ['Creators', 'creator'],
  ['Content Advisory', 'content_advisory'],
] as const;

/** The details of a video, such as its cast. */
export function WatchDescription({ route }: ScreenProps<'WatchDescription'>) {
  // Turned into a number for the request, so '12' would be sent as 12.
  const media_id = Number(route.params.content.media_id);
  const { data, failed, reload } = useLoad({
    path: ApiList.VIDEODETAILS,
    fields: { media_id },
    reads: watchDetails,
    quiet: 'refusals',
  });
  // A part with an empty text is left out together with its heading: if just `cast` is empty, four
  // parts remain. The dividing line belongs to the description by its name, not to the first
  // place, so it goes away with the description.
  return (
    <Page dark header={<MainModuleHeader title="Media Details" />}>
      <Loaded dark value={data} failed={failed} onRetry={reload}>
        {(details) => (
          <ScrollView contentContainerStyle={styles.page}>
            {parts
              .filter(([, name]) => details[name] !== '')
              .map(([title, name]) => (
                <View key={name} style={name === 'description' && styles.first}>
                  <Text role="heading" style={CommonStyle.fontMedium16White}>
                    {title}
                  </Text>
                  <Text style={styles.text}>{details[name]}</Text>
                </View>
              ))}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The colour in `text` must follow the spread, or the one from the shared font style could replace
 * it.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(20), padding: moderateScale(20) },
  first: {
    paddingBottom: moderateScale(20),
    borderBottomWidth: 1,
    borderBottomColor: Colors.White_Opacity_10,
  },
  text: {
    ...CommonStyle.fontRegular14White,
    marginTop: moderateScale(6),
    lineHeight: textScale(21),
    color: Colors.GREYCCCC,
  },
});
