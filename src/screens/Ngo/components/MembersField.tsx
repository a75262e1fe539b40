/*
 * Shows member names as removable chips with a text field to add more. The parent owns both the
 * list and the text being typed; this component only remembers whether adding has begun. A press
 * on a link or the keyboard's done key runs add, which reports the name through onAdd and empties
 * the text through onType. The light look starts with the field hidden, the dark one shows it from
 * the start.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

/**
 * Counts the typed characters before the dark look offers its link: "Al" does not show it, "Ali"
 * does.
 */
const SHORTEST = 3;

interface MembersFieldProps {
  title: string;
  members: string[];
  /**
   * Gets the position in members and not the name, so that two members of the same name can be
   * told apart.
   */
  onRemove: (place: number) => void;
  /** The name that is being typed. */
  typed: string;
  onType: (name: string) => void;
  onAdd: (name: string) => void;
  fault?: string;
  ref?: Ref<TextInputInstance>;
  /** For a light background. The text field is then hidden until the member presses "Add More". */
  light?: boolean;
}

/** A field for the names of the members of an NGO. */
export function MembersField(props: MembersFieldProps) {
  const { title, members, onRemove, typed, onType, onAdd, light = false, fault, ref } = props;
  // Nothing sets this back to false: once adding has begun, the field stays open for the next
  // name.
  const [isAdding, beginAdding] = useState(false);
  // In the dark look the link gives way to the "+ Add" inside the field after the first use, so
  // the two are not offered together. The light look keeps its link, which is what opens the
  // field.
  const offersMore = light || (!isAdding && typed.length >= SHORTEST);

  // Opening comes before the check for blank text, because the first press in the light look has
  // no text yet and must still show the field.
  const add = () => {
    beginAdding(true);
    if (typed.trim() === '') return;
    onAdd(typed);
    // The parent holds the text, so it has to be asked to empty it; otherwise the added name would
    // stay in the field.
    onType('');
  };

  return (
    <View role="group" aria-label={title} style={styles.field}>
      <View style={styles.head}>
        <Text
          role="heading"
          style={light ? CommonStyle.fontMedium16Grey : CommonStyle.fontMedium15White}
        >
          {title}
        </Text>
        {offersMore && (
          <PressArea onPress={add}>
            <Text style={[styles.link, light && styles.red]}>+ Add More</Text>
          </PressArea>
        )}
      </View>
      {(isAdding || !light) && (
        <FilteredField
          ref={ref}
          fault={fault}
          light={light}
          placeholder="Member Name"
          value={typed}
          onChangeText={onType}
          filter={keep.all}
          autoCapitalize="words"
          returnKeyType="done"
          submitBehavior="submit"
          onSubmitEditing={add}
          after={
            isAdding && (
              <PressArea onPress={add}>
                <Text style={[CommonStyle.fontMedium14White, light && styles.red]}>+ Add</Text>
              </PressArea>
            )
          }
        />
      )}
      {members.length > 0 && (
        <View style={styles.chips}>
          {members.map((name, place) => (
            <View key={`${place} ${name}`} style={[styles.chip, light && styles.lightChip]}>
              <Text numberOfLines={linesOf(1)} style={[styles.name, light && styles.dark]}>
                {name}
              </Text>
              <PressArea once label={`Remove ${name}`} onPress={() => onRemove(place)}>
                <Icon
                  source={Pictures.close_without_border}
                  size={12}
                  color={light ? Colors.Common_Red : Colors.Common_White}
                />
              </PressArea>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * A radius of 22 is half the least height of 44, which gives the chips round ends. A long name
 * shrinks within the chip, so the cross keeps its place.
 */
const styles = StyleSheet.create({
  field: { gap: moderateScale(12) },
  head: {
    ...CommonStyle.rowSpaceBtwCenter,
    flexWrap: 'wrap',
    columnGap: moderateScale(12),
    minHeight: moderateScale(28),
  },
  link: { ...CommonStyle.fontRegular14White, textDecorationLine: 'underline' },
  red: { color: Colors.Common_Red },
  // Leaves enough room to hit each cross.
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(10), rowGap: 6 },
  chip: {
    ...inRow(10),
    maxWidth: '100%',
    minHeight: 44,
    paddingLeft: moderateScale(14),
    paddingRight: 16,
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_25,
  },
  lightChip: { backgroundColor: Colors.Light_Gray },
  name: { ...CommonStyle.fontRegular14White, flexShrink: 1, textTransform: 'capitalize' },
  dark: { color: Colors.TabActivate },
});
