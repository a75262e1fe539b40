/*
 * Switches a header between its title with a search icon and a field for typing. Whether the field
 * is open is kept here; the text belongs to the parent, which hears of changes through `onSearch`
 * and hands them back as `search`. The back arrow gets the same handler in both states.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, TextInput, View } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Header } from './Header';
import { Pictures } from './ImageAssets';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface SearchHeaderProps {
  title: string;
  /** The text searched for; closing the field empties it. */
  search: string;
  /**
   * Runs at every change of the text and once more with an empty one on closing, so slow work such
   * as a request is better delayed by the parent.
   */
  onSearch: (text: string) => void;
  /**
   * Names the field for screen readers too, as the hint disappears with the first letter.
   */
  placeholder?: string;
  maxLength?: number;
  /** Without it the arrow returns to the previous screen. */
  onBack?: () => void;
  /** Gives the field the focus as it opens. */
  autoFocus?: boolean;
  /** Stands beside the search icon. */
  children?: ReactNode;
}

/** A header whose title gives way to a search field. */
export function SearchHeader({
  title,
  search,
  onSearch,
  placeholder = 'Search',
  maxLength = 30,
  onBack,
  autoFocus = true,
  children,
}: SearchHeaderProps) {
  // Starts closed even if `search` already holds a text, which then shows once the field is
  // opened.
  const [open, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    // The parent has to store this: the field shows `search`, so a text that stayed there would be
    // back at the next opening.
    onSearch('');
  };

  return (
    <Header title={open ? undefined : title} onBack={onBack}>
      {open ? (
        <>
          <TextInput
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={Colors.GREY8080}
            value={search}
            onChangeText={onSearch}
            maxLength={maxLength}
            autoFocus={autoFocus}
            autoCorrect={false}
            returnKeyType="search"
            style={styles.field}
          />
          <PressArea label="Close search" onPress={close} style={styles.button}>
            <Image source={Pictures.close} style={styles.icon} />
          </PressArea>
        </>
      ) : (
        <View style={styles.right}>
          {children}
          <PressArea label="Search" onPress={() => setOpen(true)} style={styles.button}>
            <Image source={Pictures.tab_search} style={styles.icon} />
          </PressArea>
        </View>
      )}
    </Header>
  );
}

/**
 * The icon of 20 is centred in a button of 44, which leaves (44 - 20) / 2 = 12 on either side. The
 * negative margin of 12 takes that back at scale 1, so that the icon, not its touch area, lines up
 * with the edge.
 */
const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(14) },
  field: {
    ...CommonStyle.fontRegular14,
    flex: 1,
    minHeight: moderateScale(38),
    marginRight: moderateScale(12),
    paddingVertical: 0,
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(19),
    backgroundColor: Colors.Common_White,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  button: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: moderateScale(-12),
  },
  icon: { width: moderateScale(20), height: moderateScale(20), tintColor: Colors.Common_White },
});
