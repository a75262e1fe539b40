import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useBackKey } from '@/core/hooks/useBackKey';

import { Icon } from '../picture/Icon';
import { ImageAssets, Pictures } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { Header, type HeaderProps } from './Header';
import { HeaderIcon } from './HeaderIcon';

interface SearchHeaderProps extends Pick<HeaderProps, 'detail' | 'detailIcon' | 'onBack'> {
  /** Without a title, the search field is always open. */
  title?: string;
  /** The text in the field. Closing the field empties it. */
  text: string;
  onType: (text: string) => void;
  /** Called by the keyboard's search key. */
  onSubmit?: () => void;
  placeholder?: string;
  /** Null for a search in texts that can be longer than names. */
  maxLength?: number | null;
  /** Hides the arrow while the field is open, so that the field is wider. */
  wide?: boolean;
  /** Focuses the field when it opens. */
  autoFocus?: boolean;
  /** Shown beside the search icon. */
  children?: ReactNode;
}

/** A header with a search icon. Pressing it replaces the title by a search field. */
export function SearchHeader({
  title,
  text,
  onType,
  onSubmit,
  placeholder = 'Search',
  maxLength = 30,
  wide = false,
  autoFocus = true,
  children,
  ...header
}: SearchHeaderProps) {
  const [opened, setOpen] = useState(false);
  const isFixed = title === undefined;
  const open = opened || isFixed;
  const close = () => {
    setOpen(false);
    onType('');
  };

  useBackKey(opened ? close : undefined);

  return (
    <Header {...header} hideArrow={wide && open} title={open ? undefined : title}>
      {open ? (
        <>
          <TextInput
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={Colors.PhotoBorderColor}
            value={text}
            onChangeText={onType}
            onSubmitEditing={onSubmit}
            maxLength={maxLength ?? undefined}
            autoFocus={autoFocus}
            autoCorrect={false}
            returnKeyType="search"
            style={[styles.field, isFixed && styles.fixedField]}
          />
          {isFixed && text === '' ? (
            <View style={[styles.button, styles.inField, styles.hint]}>
              <Icon source={ImageAssets.search} size={20} color={Colors.GREY8080} />
            </View>
          ) : (
            <PressArea
              label={isFixed ? 'Clear search' : 'Close search'}
              onPress={close}
              style={[styles.button, isFixed && styles.inField]}
            >
              <Icon
                source={Pictures.close}
                size={20}
                color={isFixed ? Colors.GREY8080 : Colors.Common_White}
              />
            </PressArea>
          )}
        </>
      ) : (
        <>
          {children}
          <HeaderIcon picture={ImageAssets.search} label="Search" onPress={() => setOpen(true)} />
        </>
      )}
    </Header>
  );
}

const styles = StyleSheet.create({
  field: {
    ...CommonStyle.fontRegular14,
    flex: 1,
    // Otherwise a browser makes the field at least twenty letters wide.
    minWidth: 0,
    minHeight: 44,
    marginRight: moderateScale(12),
    paddingVertical: 0,
    paddingHorizontal: moderateScale(16),
    borderRadius: 22,
    backgroundColor: Colors.Common_White,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  fixedField: { marginRight: 0, paddingRight: 44 },
  button: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: moderateScale(-12),
  },
  // Lets a press on the hint reach the field below it.
  hint: { pointerEvents: 'none' },
  inField: { position: 'absolute', right: moderateScale(15), marginRight: 0 },
});
