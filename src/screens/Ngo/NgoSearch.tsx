import { FlatList, StyleSheet } from 'react-native';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ask } from '@/core/connection/request';
import { useLookup } from '@/core/hooks/useLookup';
import { useSearch } from '@/core/hooks/useSearch';
import type { ScreenProps } from '@/navigation/routes';

import { NgoCard } from './components/NgoCard';
import { ALL_NGOS, openNgo } from './data';

async function findNgos(search: string) {
  const answer = await ask({ ...ALL_NGOS, fields: { search } });
  return answer.kind === 'done' ? answer.data : null;
}

/** Finds NGOs at each letter that is typed. */
export function NgoSearch({ route }: ScreenProps<'NgoSearch'>) {
  const { text, search, type } = useSearch({ pause: 0, asTyped: true });
  const { found, failed, reload } = useLookup(search || null, findNgos);
  const isEmpty = search === '' || (found?.length === 0 && !failed);
  return (
    <Page header={<SearchHeader search={text} onSearch={type} />}>
      {isEmpty ? (
        <EmptyState text="Search and Explore NGO's" picture={ImageAssets.box} />
      ) : (
        <FlatList
          data={found ?? []}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <NgoCard ngo={item} look="wide" onPress={() => openNgo(item, route.params.data)} />
          )}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            <Fact
              icon={ImageAssets.trendingFire}
              size={18}
              color={Colors.Background_Red}
              textStyle={CommonStyle.fontMedium16Grey}
              style={styles.title}
            >
              Popular Searches
            </Fact>
          }
          ListFooterComponent={
            failed ? (
              <EmptyState
                text="The search could not be made."
                action={{ text: 'Try again', onPress: () => void reload() }}
              />
            ) : undefined
          }
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ title: { padding: moderateScale(15) } });
