/*
 * Shows a dialling code and, when pressed, opens a sheet with a search box over a list of
 * countries. The outer component holds both states, whether the sheet is open and what is searched
 * for; Band edits the search, and the list is filtered by it on each render. A pressed row closes
 * the sheet and hands its code to the caller, who has to pass it back as selectedValue before the
 * closed field shows it.
 */
import { useState } from 'react';
import { FlatList, Image, Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';
import { ApiList } from '@/core/ApiList';
import { actuatedNormalize } from '@/core/AppUtils';
import type { CountryRow } from '@/core/data/records';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Pictures } from './ImageAssets';
import { Overlay, useSheetHandle } from './Overlay';
import { Picture } from './Picture';
import { PressArea } from './PressArea';
import { edges } from './safeArea';
import { height, moderateScale } from './ScreenSizing';

interface DropDownSelectTextProps {
  /**
   * The list makes its keys from country_code and std_code together, so that pair has to differ
   * from row to row. The dialling code alone would not do, as several countries share +1.
   */
  data?: CountryRow[];
  /** The dialling code shown, without its plus sign. */
  selectedValue?: string;
  /**
   * Gets both values from the picked row as they stand there. Closing the sheet without a pick
   * doesn't call it.
   */
  onChange?: (code: CountryRow['std_code'], digits: CountryRow['mobile_digit']) => void;
  /** Draws it in black, for a light form. */
  edit?: boolean;
}

/** The rows whose country has the text in its name, in any case. */
export function countriesWith(text: string, countries: CountryRow[]): CountryRow[] {
  // An empty search returns the very array that came in, rows without a name included; any other
  // search drops those rows.
  if (text === '') return countries;
  // Both sides are compared in capitals and the text may stand anywhere in the name: "land" finds
  // "Finland" as well as "Iceland".
  const wanted = text.toUpperCase();
  return countries.filter((row) => row.country_name?.toUpperCase().includes(wanted));
}

/** The dialling code beside a phone number; pressed, it offers all countries. */
export function DropDownSelectText({
  data = [],
  selectedValue = '',
  onChange = () => undefined,
  edit = false,
}: DropDownSelectTextProps) {
  // The sheet is mounted only while this is true, so a closed field costs no list.
  const [open, setOpen] = useState(false);
  // Lives here and not in Band, because the list beside Band needs it too. It also outlasts the
  // sheet, which opens again with the last search.
  const [search, setSearch] = useState('');
  const color = edit ? Colors.BLACK : Colors.White_Opacity_78;

  // The list lets a tap reach its row while the keyboard is up, and so the keyboard doesn't leave
  // by itself; it is dismissed here.
  const pick = (country: CountryRow) => {
    Keyboard.dismiss();
    setOpen(false);
    onChange(country.std_code, country.mobile_digit);
  };

  return (
    <PressArea
      label={`Country code +${selectedValue}`}
      onPress={() => setOpen(true)}
      style={styles.closed}
    >
      <Text style={[styles.code, { color }]}>+ {selectedValue}</Text>
      <Image source={Pictures.dropdown} style={styles.arrow} tintColor={color} />
      {open && (
        <Overlay place="sheet" pulledByHandle label={TITLE} onClose={() => setOpen(false)}>
          <View style={styles.sheet}>
            <Band search={search} onSearch={setSearch} onClose={() => setOpen(false)} />
            <FlatList
              data={countriesWith(search, data)}
              keyExtractor={({ country_code, std_code }) => `${country_code} ${std_code}`}
              renderItem={({ item }) => <Country country={item} onPress={() => pick(item)} />}
              ListEmptyComponent={<Text style={styles.none}>No country found</Text>}
              getItemLayout={(_rows, index) => ({ length: ROW, offset: ROW * index, index })}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.list}
            />
          </View>
        </Overlay>
      )}
    </PressArea>
  );
}

interface BandProps {
  search: string;
  onSearch: (text: string) => void;
  onClose: () => void;
}

/**
 * The handle covers the whole band, title and search included. The sheet is pulled down by this
 * part, which leaves drags over the list to its scrolling.
 */
function Band({ search, onSearch, onClose }: BandProps) {
  return (
    <View style={styles.band} {...useSheetHandle()}>
      <View style={styles.titleLine}>
        <Text role="heading" style={CommonStyle.fontMedium16White}>
          {TITLE}
        </Text>
        <PressArea label="Close" hitSlop={10} onPress={onClose} style={styles.close}>
          <Image source={Pictures.close} style={styles.closeIcon} />
        </PressArea>
      </View>
      <View style={styles.searchLine}>
        <Image source={Pictures.search} style={styles.searchIcon} />
        <TextInput
          aria-label="Search"
          placeholder="Search"
          placeholderTextColor={Colors.Common_White}
          selectionColor={Colors.Common_White}
          value={search}
          onChangeText={onSearch}
          autoCorrect={false}
          style={[CommonStyle.fontRegular15White, styles.search]}
        />
      </View>
    </View>
  );
}

/**
 * The flag's address is the base and the row's file name joined with nothing between them. A long
 * name is cut to one line, as every row must keep the same height.
 */
function Country({ country, onPress }: { country: CountryRow; onPress: () => void }) {
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Picture source={ApiList.FLAG_BASE_URL + country.country_image} style={styles.flag} />
      <Text numberOfLines={1} style={[CommonStyle.fontRegular14, styles.name]}>
        {country.country_name}
      </Text>
      <Text style={[CommonStyle.fontRegular14, styles.rowCode]}>+{country.std_code}</Text>
    </PressArea>
  );
}

/**
 * Both the sheet's label for screen readers and the heading that is seen. The components above can
 * use these constants because they read them when they draw, after the module has loaded.
 */
const TITLE = 'Choose a Country';
/**
 * The list computes positions from this height instead of measuring: at 48, the row with index 10
 * starts at 480. The row style has to use the same value, and a separator or a header would put
 * the offsets out.
 */
const ROW = moderateScale(48);
const square = (side: number) => ({ width: side, height: side });

/**
 * The close button is placed absolutely, so it takes no room from the title, which stays in the
 * true middle. The sheet asks for the full window height but may shrink when its surroundings
 * leave less.
 */
const styles = StyleSheet.create({
  closed: {
    width: 80,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 10,
  },
  code: { fontFamily: 'RobotoLight', fontSize: actuatedNormalize(14), textAlign: 'center' },
  arrow: square(8),
  sheet: { height, flexShrink: 1, backgroundColor: Colors.Common_White },
  band: {
    paddingTop: edges.top + moderateScale(14),
    paddingHorizontal: moderateScale(15),
    backgroundColor: Colors.Common_Red,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.White_Opacity_78,
  },
  titleLine: { alignItems: 'center', justifyContent: 'center', minHeight: moderateScale(28) },
  close: { position: 'absolute', right: 0 },
  closeIcon: { ...square(moderateScale(24)), tintColor: Colors.Common_White },
  searchLine: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  searchIcon: { ...square(moderateScale(17)), tintColor: Colors.Common_White },
  search: {
    flex: 1,
    height: moderateScale(48),
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  list: { paddingBottom: edges.bottom + moderateScale(10) },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingHorizontal: moderateScale(15),
  },
  flag: { width: moderateScale(30), height: moderateScale(20), borderRadius: 2 },
  name: { flex: 1, color: Colors.TabActivate },
  rowCode: { color: Colors.Common_QUE_Title },
  none: { ...CommonStyle.fontRegular14Grey9999, padding: moderateScale(30), textAlign: 'center' },
});
