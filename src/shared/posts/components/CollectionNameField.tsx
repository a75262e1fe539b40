/*
 * Edits the name of a collection and hands it over once it passes the checks. The "done" key of
 * the keyboard and the button with the tick both run `finish`, so they follow the same rules.
 * Saving and closing are left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { taken } from '@/components/form/taken';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { ConstantData } from '@/core/text/ConstantData';
import { lengthFault } from '@/core/text/formRules';

interface CollectionNameFieldProps {
  longest: number;
  /** The current name, which may be longer than `longest`. */
  current?: string;
  /** Called with the name as it was typed. It is never blank. */
  onDone: (name: string) => void;
}

/** A field for the name of a collection, with a button to save it. */
export function CollectionNameField({ longest, current = '', onDone }: CollectionNameFieldProps) {
  const [name, setName] = useState(current);
  // A current name beyond the limit has to stay editable. With `longest` 20 and a current name of
  // 26 characters, 26 are allowed; with one of 8, it is 20.
  const most = Math.max(longest, current.length);
  // Trimming serves only to detect a blank name. The length is checked on the name as typed, and
  // that is what `onDone` receives, with any spaces at its ends. On a fault, a toast is shown and
  // the text stays.
  const finish = () => {
    const fault = name.trim()
      ? lengthFault(name, most)
      : ConstantData.MESSAGE_ERROR_PLEASE_SELECT_ENTER_COLLECTION_NAME;
    if (fault) showToast(fault);
    else onDone(name);
  };

  return (
    <View style={styles.pill}>
      <TextInput
        aria-label="Collection name"
        placeholder="Enter name here"
        placeholderTextColor={Colors.PhotoBorderColor}
        value={name}
        returnKeyType="done"
        submitBehavior="submit"
        onChangeText={(text) => setName(taken(text, name, most))}
        onSubmitEditing={finish}
        style={styles.field}
      />
      <PressArea label="Save name" onPress={finish} style={styles.done}>
        <Picture source={Pictures.right} fit="contain" style={styles.tick} />
      </PressArea>
    </View>
  );
}

/**
 * Half of it is the corner radius, which makes the ends of the pill round. The button uses it for
 * both sides, so it stays square.
 */
const HEIGHT = moderateScale(46);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    marginHorizontal: moderateScale(20),
    marginVertical: moderateScale(8),
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  field: {
    ...CommonStyle.fontRegular14,
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    paddingVertical: 0,
    paddingLeft: moderateScale(18),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  done: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  tick: { width: moderateScale(20), height: moderateScale(20) },
});
