/*
 * Edits one preference whose values come from a list of options. The `name` selects a description
 * in `listPreferences`, which supplies the title, the options and the rules for that list. The
 * choices and the "Open to all" switch are local state, set once from the saved entries, and reach
 * the shared edits only when the member applies them. The two exclude each other: setting one
 * clears the other.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { CheckRow } from '@/components/form/CheckRow';
import { TextInputComp } from '@/components/form/TextInputComp';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { PreferenceEntry } from '@/core/records/matrimony';
import { isSame } from '@/core/records/shape';
import { contains } from '@/core/text/AppUtils';

import { handleCheckboxPress } from '../MatrimonyLabels';
import { choiceList, choicesIn, isOpenToAll } from './choices';
import { PreferenceEditor } from './components/PreferenceEditor';
import { SelectedItemsView } from './components/SelectedItemsView';
import { applyEdits } from './edits';
import { type Choice, type ListName, listPreferences } from './lists';

/**
 * `name` is also the key under which the edit is stored. A missing `saved` is treated as an empty
 * list.
 */
interface ListEditorProps {
  name: ListName;
  saved?: PreferenceEntry[];
}

/** The editor of a preference for which several options can be chosen, or "Open to all". */
export function ListEditor({ name, saved = [] }: ListEditorProps) {
  const list = listPreferences[name];
  // The hook belongs to the chosen list. `name` therefore has to stay the same while the editor is
  // mounted, or React could meet different hooks from one render to the next.
  const { options, failed, reload } = list.useOptions();
  // Read on the first render only, so new `saved` entries don't overwrite what the member has
  // changed since.
  const [chosen, setChosen] = useState(() => choicesIn(list, saved));
  // A narrow list has no "Open to all" row, so it must not start with the switch on: the member
  // couldn't see it.
  const [openToAll, setOpenToAll] = useState(!list.narrow && isOpenToAll(saved));
  // The search only hides rows. An option that was chosen earlier stays in `chosen` and is applied
  // even if it doesn't match the text.
  const [search, setSearch] = useState('');

  // Used by the rows and by the chosen items above them, so removing an item there takes the same
  // path as pressing its row.
  const toggle = (option: Choice) => {
    setOpenToAll(false);
    handleCheckboxPress(option, chosen, setChosen);
  };
  // The choices are dropped for good. Pressing the row twice leaves the switch off and nothing
  // chosen, which `apply` then refuses.
  const toggleAll = () => {
    setChosen([]);
    setOpenToAll(!openToAll);
  };
  const apply = () => {
    // An empty choice is only valid together with "Open to all". Otherwise the list's own message
    // is shown and no edit is made.
    if (!openToAll && chosen.length === 0) return showToast(list.none);
    // Null stands for "Open to all", as an empty array would only say that nothing was chosen. The
    // computed key limits the edit to this one preference.
    applyEdits({ [name]: choiceList(list, openToAll ? null : chosen) });
  };

  return (
    <PreferenceEditor title={list.title} onApply={apply}>
      <FlatList
        role="group"
        aria-label={list.title}
        data={options?.filter((option) => contains(option.name, search)) ?? []}
        extraData={chosen}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CheckRow
            title={item.name}
            checked={chosen.some(({ id }) => isSame(id, item.id))}
            onPress={() => toggle(item)}
          />
        )}
        ListHeaderComponent={
          <>
            {!list.narrow && (
              <CheckRow title="Open to all" checked={openToAll} onPress={toggleAll} />
            )}
            <SelectedItemsView chosen={chosen} onRemove={toggle} />
            <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.heading]}>
              {list.heading}
            </Text>
            {list.searchable && <Search text={search} onChange={setSearch} />}
          </>
        }
        ListEmptyComponent={
          <Loaded inline value={options} failed={failed} onRetry={reload}>
            {() => <Text style={styles.none}>Nothing was found</Text>}
          </Loaded>
        }
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </PreferenceEditor>
  );
}

interface SearchProps {
  text: string;
  onChange: (text: string) => void;
}

/**
 * Holds no text of its own: `ListEditor` keeps it, because it also filters the options.
 */
const Search = ({ text, onChange }: SearchProps) => (
  <View>
    <TextInputComp
      placeholder="Search here.."
      value={text}
      onChangeTxt={onChange}
      textInputStyle={styles.search}
    />
    <View style={styles.icon}>
      <Icon source={ImageAssets.search} size={16} color={Colors.GREY8080} />
    </View>
  </View>
);

/**
 * The icon lies over the right end of the field and is centred by stretching its box from top to
 * bottom. The field's padding of 40 keeps the text clear of it, as the icon takes up 14 + 16 = 30.
 * Without `pointerEvents: 'none'` a press on the icon wouldn't reach the field.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(8) },
  heading: { marginTop: moderateScale(14), marginBottom: moderateScale(4) },
  none: { ...CommonStyle.fontRegular14Grey7070, padding: moderateScale(30), textAlign: 'center' },
  search: { paddingRight: moderateScale(40) },
  icon: {
    position: 'absolute',
    top: 0,
    right: moderateScale(14),
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
