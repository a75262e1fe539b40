/*
 * Wraps the shared paged list so that a row is a framed NgoCard, and fixes the keys, texts, empty
 * picture and spacing. The items and the state of loading pass straight through from the caller,
 * who also decides what a press does.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { NgoProfile } from '@/core/records/ngo';

import { NgoCard } from './NgoCard';

/**
 * These types come from PagedList itself, so a change there reaches the callers of this list.
 */
interface NgoListProps extends Pick<
  ComponentProps<typeof PagedList<NgoProfile>>,
  'items' | 'failed' | 'refresh' | 'refreshing'
> {
  onOpen: (ngo: NgoProfile) => void;
  /**
   * Called for a row as it is drawn; without it the cards get no badge.
   */
  badgeOf?: (ngo: NgoProfile) => ReactNode;
}

/** A list of NGOs. */
export const NgoList = ({ onOpen, badgeOf, ...list }: NgoListProps) => (
  <PagedList
    {...list}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <NgoCard ngo={item} look="framed" badge={badgeOf?.(item)} onPress={() => onOpen(item)} />
    )}
    failedText="The NGOs could not be loaded."
    emptyText="No Ngo Register yet"
    emptyPicture={ImageAssets.box}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({
  list: { gap: moderateScale(14), padding: moderateScale(15) },
});
