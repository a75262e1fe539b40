import { type ReactNode, useState } from 'react';
import { FlatList, Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';

import { type Id, isSame } from '@/core/records/shape';
import { contains } from '@/core/text/AppUtils';

import { Icon } from '../picture/Icon';
import { ImageAssets, Pictures } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { cursorIn } from '../theme/cursor';
import { edges } from '../theme/safeArea';
import { height as windowHeight, moderateScale } from '../theme/ScreenSizing';
import { useSheetHandle } from './Layer';
import { Overlay } from './Overlay';

export interface OptionRow {
  id: Id;
  name: string;
  /** Shown at the end of the row. */
  note?: string;
  picture?: string;
}

interface OptionSheetProps<Option> {
  /** Set this to false instead of unmounting the sheet, so that the search text stays for the next time. */
  open: boolean;
  title: string;
  options: readonly Option[];
  rowOf: (option: Option) => OptionRow;
  /** The id of the selected option. */
  chosen?: Id;
  /** Called with the pressed option, even if it is selected already. */
  onPress: (option: Option) => void;
  onClose: () => void;
  searchable?: boolean;
  /** The height as a part of the window. With only a few options and no search, the sheet is lower. */
  height?: number;
}

/** A sheet with a list of options, of which the person can select one. */
export function OptionSheet<Option>({
  open,
  title,
  options,
  rowOf,
  chosen,
  onPress,
  onClose,
  searchable = true,
  height = 1,
}: OptionSheetProps<Option>) {
  /** `among` contains the ids of the options among which the person has searched. */
  const [search, setSearch] = useState({ text: '', among: '' });
  const ids = options.map((option) => rowOf(option).id).join();
  // New options are all shown, although the text of the last search stays.
  if (search.among && search.among !== ids) setSearch({ ...search, among: '' });
  if (!open) return null;

  const found = options.filter(
    (option) => !search.among || contains(rowOf(option).name, search.text),
  );
  const covers = height === 1;
  const most = windowHeight * height;
  const press = (option: Option) => {
    onPress(option);
    Keyboard.dismiss();
    onClose();
  };
  return (
    <Overlay place="sheet" pulledByHandle label={title} onClose={onClose}>
      <View
        style={[
          styles.sheet,
          !covers && styles.lower,
          searchable ? { height: most } : { maxHeight: most },
        ]}
      >
        <Band title={title} covers={covers} onClose={onClose}>
          {searchable && (
            <SearchLine search={search.text} onSearch={(text) => setSearch({ text, among: ids })} />
          )}
        </Band>
        <FlatList
          role="radiogroup"
          aria-label={title}
          data={found}
          keyExtractor={(option) => String(rowOf(option).id)}
          renderItem={({ item }) => {
            const row = rowOf(item);
            return <Row {...row} chosen={isSame(chosen, row.id)} onPress={() => press(item)} />;
          }}
          initialNumToRender={20}
          ListEmptyComponent={<Text style={styles.none}>Nothing was found</Text>}
          keyboardShouldPersistTaps="handled"
          style={styles.rows}
          contentContainerStyle={styles.list}
        />
      </View>
    </Overlay>
  );
}

interface BandProps {
  title: string;
  /** The sheet is as high as the window. */
  covers: boolean;
  onClose: () => void;
  children: ReactNode;
}

function Band({ title, covers, onClose, children }: BandProps) {
  return (
    <View style={[styles.band, covers ? styles.covering : styles.rounded]} {...useSheetHandle()}>
      <View style={styles.head}>
        <Text role="heading" style={[CommonStyle.fontMedium16White, styles.title]}>
          {title}
        </Text>
        <PressArea label="Close" onPress={onClose} style={styles.close}>
          <Icon source={Pictures.close} size={24} color={Colors.Common_White} />
        </PressArea>
      </View>
      {children}
    </View>
  );
}

interface SearchLineProps {
  search: string;
  onSearch: (text: string) => void;
}

const SearchLine = ({ search, onSearch }: SearchLineProps) => (
  <View style={styles.searchLine}>
    <Icon source={ImageAssets.search} size={17} color={Colors.Common_White} />
    <TextInput
      aria-label="Search"
      placeholder="Search"
      placeholderTextColor={Colors.Common_White}
      {...cursorIn(Colors.Common_White)}
      value={search}
      onChangeText={onSearch}
      autoCorrect={false}
      style={[CommonStyle.fontRegular15White, styles.search]}
    />
  </View>
);

interface RowProps extends OptionRow {
  chosen: boolean;
  onPress: () => void;
}

const Row = ({ name, note, picture, chosen, onPress }: RowProps) => (
  <PressArea
    role="radio"
    aria-checked={chosen}
    onPress={onPress}
    style={[styles.row, chosen && styles.chosen]}
  >
    {picture !== undefined && <Picture source={picture} style={styles.picture} />}
    <Text style={[CommonStyle.fontRegular14Grey, styles.name]}>{name}</Text>
    {note !== undefined && <Text style={[CommonStyle.fontRegular14, styles.note]}>{note}</Text>}
  </PressArea>
);

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  // With the keyboard open, it fills the rest of the window.
  lower: { marginTop: edges.top },
  band: {
    paddingHorizontal: EDGE,
    backgroundColor: Colors.Common_Red,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.White_Opacity_78,
  },
  covering: { paddingTop: edges.top },
  // The same radius as for other sheets.
  rounded: { borderTopLeftRadius: moderateScale(24), borderTopRightRadius: moderateScale(24) },
  head: { justifyContent: 'center' },
  title: {
    marginHorizontal: moderateScale(30),
    marginVertical: moderateScale(14),
    textAlign: 'center',
  },
  close: { position: 'absolute', right: -EDGE, padding: moderateScale(12) },
  searchLine: inRow(10),
  search: {
    flex: 1,
    minHeight: moderateScale(48),
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  rows: { backgroundColor: Colors.Common_White },
  list: { paddingBottom: edges.bottom + moderateScale(10) },
  row: {
    minHeight: moderateScale(48),
    ...inRow(14),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(8),
  },
  chosen: { backgroundColor: Colors.BottomLightGreyColor },
  picture: { width: moderateScale(30), height: moderateScale(20), borderRadius: 2 },
  name: { flex: 1 },
  note: { color: Colors.Common_QUE_Title },
  none: { ...CommonStyle.fontRegular14Grey7070, padding: moderateScale(30), textAlign: 'center' },
});
