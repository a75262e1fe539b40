/*
 * Connects the general search page to the NGO request: FindingPage calls findNgos with the search
 * text, and each result opens through openNgo with the data of this route.
 */
import { StyleSheet, View } from 'react-native';

import { FindingPage } from '@/components/list/FindingPage';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ask } from '@/core/connection/request';
import type { ScreenProps } from '@/navigation/routes';

import { NgoCard } from './components/NgoCard';
import { ALL_NGOS, openNgo } from './data';

const HINT = "Search and Explore NGO's";

/**
 * Adds the text to the request that otherwise loads all NGOs. Null stands for a request that did
 * not succeed, unlike an empty result.
 */
async function findNgos(search: string) {
  const answer = await ask({ ...ALL_NGOS, fields: { search } });
  return answer.kind === 'done' ? answer.data : null;
}

/** Finds NGOs while the member types. */
export const NgoSearch = ({ route }: ScreenProps<'NgoSearch'>) => (
  <FindingPage
    light
    headedAtOnce
    find={findNgos}
    idOf={({ id }) => id}
    hint={HINT}
    emptyText={HINT}
    renderItem={(ngo) => (
      <View style={styles.result}>
        <NgoCard ngo={ngo} look="wide" onPress={() => openNgo(ngo, route.params.data)} />
      </View>
    )}
  />
);

const styles = StyleSheet.create({ result: { marginBottom: moderateScale(20) } });
