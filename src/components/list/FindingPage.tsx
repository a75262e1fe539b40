import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { useLookup } from '@/core/hooks/useLookup';
import { useSearch } from '@/core/hooks/useSearch';
import type { Id } from '@/core/records/shape';

import { Page } from '../page/Page';
import { SearchHeader } from '../page/SearchHeader';
import { ImageAssets, Pictures } from '../picture/ImageAssets';
import { EmptyState } from '../status/EmptyState';
import { Failure } from '../status/Failure';
import { Loaded } from '../status/Loaded';
import { Fact } from '../text/Fact';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

const FAILED = 'The search could not be made.';

interface FindingPageProps<Item> {
  /** Searches for a text. Resolves to null if that fails. Must be the same function at each render. */
  find: (text: string) => Promise<Item[] | null>;
  idOf: (item: Item) => Id;
  /** Call `clear` to empty the search, for example when an item is opened. */
  renderItem: (item: Item, clear: () => void) => ReactElement;
  /** Shown until something is typed. It tells what can be found here. */
  hint: string;
  /** Shown if nothing was found. */
  emptyText: string;
  /** Makes the page white instead of black. */
  light?: boolean;
  /** Shows the heading of the results while the first of them are still loading. */
  headedAtOnce?: boolean;
}

/** A page that searches again after each typed letter. */
export function FindingPage<Item>(props: FindingPageProps<Item>) {
  const { find, idOf, renderItem, hint, emptyText, light = false, headedAtOnce } = props;
  const { text, search, type } = useSearch({ pause: 0, asTyped: true });
  const [hasTyped, setTyped] = useState(false);
  const { found, failed, reload } = useLookup(hasTyped ? search : null, find);
  const clear = () => {
    setTyped(false);
    type('');
  };
  return (
    <Page
      dark={!light}
      header={
        <SearchHeader
          text={text}
          maxLength={null}
          onType={(next) => {
            setTyped(true);
            type(next);
          }}
        />
      }
    >
      {text === '' || (found?.length === 0 && !failed) ? (
        <EmptyState dark={!light} text={text === '' ? hint : emptyText} picture={ImageAssets.box} />
      ) : (
        <FlatList
          data={found ?? []}
          keyExtractor={(item) => String(idOf(item))}
          renderItem={({ item }) => renderItem(item, clear)}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            found?.length || headedAtOnce ? (
              <>
                {/* The rows below are the results for an earlier text. */}
                {failed && !!found?.length && (
                  <Failure inline dark={!light} text={FAILED} onRetry={reload} />
                )}
                <Fact
                  icon={Pictures.trend_up}
                  size={18}
                  color={Colors.NEW_RED}
                  textStyle={light ? CommonStyle.fontMedium16Grey : CommonStyle.fontMedium16White}
                  style={styles.title}
                >
                  Popular Searches
                </Fact>
              </>
            ) : undefined
          }
          ListEmptyComponent={
            <Loaded dark={!light} value={null} failed={failed} failedText={FAILED} onRetry={reload}>
              {() => null}
            </Loaded>
          }
          contentContainerStyle={styles.page}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  title: { padding: moderateScale(15) },
});
