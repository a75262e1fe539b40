/*
 * Shows the results of a search as a list of checkboxes, with the selected options in a strip
 * above it. The page keeps no state: the text, the results and the selection all come in through
 * the props. Typed text goes out through `onType`, and a press on a row sends a new selection to
 * `onChoose`. Nothing changes on the screen until the parent passes the new values back.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { Busy } from '@/core/hooks/useSubmit';
import { type Id, isSame } from '@/core/records/shape';

import { Page } from '../page/Page';
import { SearchHeader } from '../page/SearchHeader';
import { Icon } from '../picture/Icon';
import { Pictures, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Loaded } from '../status/Loaded';
import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';
import { CommonFlatlist } from './CommonFlatlist';

interface ChoosingPageProps<Option> {
  title: string;
  placeholder?: string;
  text: string;
  onType: (text: string) => void;
  /** The results of the search; null or undefined until they have come. */
  options: Option[] | null | undefined;
  /**
   * Counts as false if it is left out.
   */
  failed?: boolean;
  /**
   * May be left out, in which case a retry does nothing.
   */
  onRetry?: () => unknown;
  emptyText: string;
  emptyPicture?: PictureSource;
  /**
   * Must be unique within `options` and within `chosen`, as both lists use it as the key of their
   * rows. It also decides whether two objects are the same option.
   */
  idOf: (option: Option) => Id;
  /**
   * The label of the checkbox. The visible content of the row comes from `row`.
   */
  nameOf: (option: Option) => string;
  /** The selected options in the order of selection. They stay selected during another search. */
  chosen: Option[];
  /**
   * Gets the whole new selection, not just the option that was pressed.
   */
  onChoose: (chosen: Option[]) => void;
  row: (option: Option) => ReactNode;
  /** Draws a selected option in the row above the list. */
  chip: (option: Option) => ReactNode;
  /** The button that ends the selection. It is shown when something is selected. */
  done?: { label: string; onPress: () => void };
  busy?: Busy;
}

/** A page on which the person can search for options and select several of them. */
export function ChoosingPage<Option>(props: ChoosingPageProps<Option>) {
  const { title, placeholder, text, onType, options, done, busy } = props;
  const { emptyText, emptyPicture } = props;
  const { idOf, nameOf, chosen, onChoose, row, chip } = props;
  // Compares ids and not objects, because another search may bring a new object for an option that
  // is already selected.
  const isChosen = (option: Option) => chosen.some((other) => isSame(idOf(other), idOf(option)));
  // Makes a new array each time and leaves `chosen` as it is. With the ids 4 and 7 selected, a
  // press on 7 gives [4], and a press on 9 gives [4, 7, 9], so the order of selection is kept.
  const toggle = (option: Option) =>
    onChoose(
      isChosen(option)
        ? chosen.filter((other) => !isSame(idOf(other), idOf(option)))
        : [...chosen, option],
    );

  // `extraData` is needed because a press changes `chosen` but not `data`, and the FlatList would
  // otherwise not redraw its rows with the new check marks. `keyboardShouldPersistTaps` lets the
  // first tap select a row while the keyboard is open, instead of only closing it.
  return (
    <Page
      busy={busy}
      header={
        <SearchHeader
          title={title}
          detail={`${chosen.length} Selected`}
          placeholder={placeholder}
          text={text}
          onType={onType}
        />
      }
    >
      {chosen.length > 0 && (
        <View style={styles.strip}>
          <CommonFlatlist
            data={chosen}
            keyExtractor={(option) => String(idOf(option))}
            renderItem={({ item }) => <>{chip(item)}</>}
          />
        </View>
      )}
      <Loaded
        value={options}
        failed={props.failed ?? false}
        onRetry={() => props.onRetry?.()}
        emptyText={emptyText}
        emptyPicture={emptyPicture}
      >
        {(found) => (
          <FlatList
            role="group"
            aria-label={title}
            data={found}
            extraData={chosen}
            keyExtractor={(option) => String(idOf(option))}
            renderItem={({ item }) => (
              <View style={isChosen(item) && styles.chosen}>
                <PressArea
                  role="checkbox"
                  label={nameOf(item)}
                  aria-checked={isChosen(item)}
                  onPress={() => toggle(item)}
                  style={styles.row}
                >
                  {row(item)}
                </PressArea>
              </View>
            )}
            initialNumToRender={15}
            maxToRenderPerBatch={15}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.list}
          />
        )}
      </Loaded>
      {done && chosen.length > 0 && (
        <PressArea label={done.label} onPress={done.onPress} style={styles.done}>
          <Icon source={Pictures.right} size={26} color={Colors.Common_White} />
        </PressArea>
      )}
    </Page>
  );
}

/**
 * The space around the round button and to the left of the rows. Before scaling, the list ends
 * with 56 + 2 * 20 = 96 of empty space plus the safe area: the button, the gap below it and an
 * equal gap above it.
 */
const EDGE = moderateScale(20);
/**
 * The side of the round button. The list's bottom padding depends on it too, so a larger button
 * still leaves the last row uncovered.
 */
const BUTTON = moderateScale(56);

const styles = StyleSheet.create({
  strip: {
    paddingTop: moderateScale(8),
    paddingBottom: moderateScale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  // Leaves room for the button below the last row.
  list: { paddingVertical: moderateScale(6), paddingBottom: BUTTON + 2 * EDGE + edges.bottom },
  row: {
    // Leaves room for the round button on the right.
    width: '75%',
    minHeight: 48,
    justifyContent: 'center',
    paddingLeft: EDGE,
    paddingVertical: moderateScale(8),
  },
  chosen: { backgroundColor: Colors.GREYDEDE },
  done: {
    position: 'absolute',
    right: EDGE,
    bottom: EDGE + edges.bottom,
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: Colors.Common_Red,
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.3)',
  },
});
