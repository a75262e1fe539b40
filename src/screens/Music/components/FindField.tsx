/*
 * Draws a rounded search field with an icon, a text input and, while there is text, a clear
 * button. The parent owns the text: each change goes out through `onType` and shows only once it
 * comes back as `text`.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface FindFieldProps {
  text: string;
  /**
   * Gets the text after pairs of spaces are replaced, so "love  song" arrives as "love song". The
   * default clear button also calls it, with an empty text.
   */
  onType: (text: string) => void;
  /** Called by the clear button. By default it empties the field. */
  onClear?: () => void;
  /**
   * Also the accessible name of the input, so it should say what is searched.
   */
  placeholder: string;
  autoFocus?: boolean;
}

/** A search field for a dark background. It accepts only one space in a row. */
export const FindField = ({
  text,
  onType,
  onClear = () => onType(''),
  placeholder,
  autoFocus,
}: FindFieldProps) => (
  <View style={styles.field}>
    <Icon source={ImageAssets.search} size={16} color={Colors.GREYCCCC} />
    <TextInput
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={Colors.Search_Text}
      value={text}
      onChangeText={(typed) => onType(typed.replace(/\s\s/g, ' '))}
      maxLength={30}
      autoFocus={autoFocus}
      autoCorrect={false}
      returnKeyType="search"
      style={styles.text}
    />
    {text !== '' && (
      <PressArea label="Clear search" onPress={onClear} style={styles.clear}>
        <Icon source={Pictures.close_without_border} size={14} color={Colors.GREYCCCC} />
      </PressArea>
    )}
  </View>
);

/**
 * The radius of 23 is half the height of 46, which makes the ends round. The clear button is a
 * square of 46, so it fills that height. Change these numbers together.
 */
const styles = StyleSheet.create({
  field: {
    ...inRow(10),
    minHeight: 46,
    marginHorizontal: moderateScale(15),
    marginBottom: moderateScale(10),
    paddingLeft: moderateScale(16),
    borderRadius: 23,
    backgroundColor: Colors.White_Opacity_10,
  },
  text: {
    ...CommonStyle.fontRegular15White,
    flex: 1,
    // Otherwise a browser makes the field at least twenty letters wide.
    minWidth: 0,
    minHeight: 46,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
});
