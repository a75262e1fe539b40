/*
 * Looks up categories on the server by the typed text and lists the matches, with suggestions from
 * the store below them. The text goes from the header through useSearch to useLookup, which is
 * given categoriesWith to make the request. Pressing a match or a suggestion calls show, which
 * opens the news with that category.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { PressArea } from '@/components/press/PressArea';
import { Failure } from '@/components/status/Failure';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { useLookup } from '@/core/hooks/useLookup';
import { useSearch } from '@/core/hooks/useSearch';
import { newsCategory, type NewsCategory } from '@/core/records/news';
import { list } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';

/** Finds categories by their names while the member types. */
export function NewsSearch() {
  const { text, search, type } = useSearch({ pause: 0, asTyped: true });
  // An empty search is turned into null, so that an empty text isn't handed over as something to
  // look up. categoriesWith stands outside the component and is therefore the same function in
  // each render.
  const { found, failed, reload } = useLookup(search || null, categoriesWith);
  // The suggestions don't depend on the typed text. While the store has none, or an empty list,
  // their heading is left out too.
  const suggestions = useStore((state) => state.newsReducer.newsCategories);
  return (
    <Page header={<SearchHeader text={text} onType={type} onBack={() => open('NewsMain')} />}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {found?.map((category) => (
          <PressArea key={category.id} onPress={() => show(category)} style={styles.result}>
            <Text style={CommonStyle.fontRegular16Grey}>{category.category_name}</Text>
          </PressArea>
        ))}
        {failed && <Failure inline text="The search could not be made." onRetry={reload} />}
        {!!suggestions?.length && (
          <>
            <Text role="heading" style={styles.title}>
              Suggestions
            </Text>
            <View style={styles.chips}>
              {suggestions.map((category) => (
                <PressArea key={category.id} onPress={() => show(category)} style={styles.chip}>
                  <Text style={CommonStyle.fontMedium14Grey}>{category.category_name}</Text>
                </PressArea>
              ))}
            </View>
          </>
        )}
      </ScrollView>
    </Page>
  );
}

/**
 * Hands over the whole category and not just its id, because NewsMain puts it straight into its
 * selection: the tabs compare its name, and the front page is loaded by its id.
 */
const show = (selectedCategory: NewsCategory) => open('NewsMain', { selectedCategory });

async function categoriesWith(search: string) {
  const answer = await ask({
    path: ApiList.GET_NEWS_CATEGORIES,
    fields: { search },
    reads: list<NewsCategory>(newsCategory),
    urlencoded: true,
  });
  // null stands for a request that gave no result, while an empty list is an answer without
  // matches. Returning an empty list in both cases would make the two look the same.
  return answer.kind === 'done' ? answer.data : null;
}

const styles = StyleSheet.create({
  page: { padding: moderateScale(15) },
  result: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  title: {
    ...CommonStyle.fontMedium18Grey,
    marginTop: moderateScale(18),
    marginBottom: moderateScale(14),
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10) },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(18),
    borderRadius: 22,
    backgroundColor: Colors.Search_Bg,
  },
});
