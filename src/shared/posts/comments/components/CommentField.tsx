/*
 * Lets the member write a comment or a reply, and hands the finished text to the parent through
 * `onSend`. Each change goes to local state, which drives the input, and to a map outside the
 * component, from which the text is read back when the field is mounted again for the same post.
 * Whether it is a comment or a reply is the parent's knowledge: here `answered` only adds the
 * "Replying to" line and the chip.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';

import { GrowingField } from '@/components/form/GrowingField';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { onLoginEnd } from '@/core/connection/session';
import { showToast } from '@/core/device/toast';
import type { Id } from '@/core/records/shape';
import { beginningOf } from '@/core/text/beginningOf';
import { lengthFault } from '@/core/text/formRules';

/** What members have begun to write, by the posts. The field closes when a push message is opened. */
const begun = new Map<string, string>();
// The drafts outlive the component, so they have to be dropped when the login ends. Otherwise the
// next member on this device would find them in the field.
onLoginEnd(() => begun.clear());

interface CommentFieldProps {
  ref: Ref<TextInputInstance>;
  post: Id;
  /** The name of the author whose comment is being answered, if any. */
  answered?: string;
  onCancelAnswer: () => void;
  onSend: (text: string) => void;
}

/**
 * Limits the input itself and is checked again in `send`, so both places have to use the same
 * number.
 */
const LONGEST = 200;
const SHORT_NAME = 14;

/** The field in which a comment or a reply is written. It grows with the text, up to a few lines. */
export function CommentField({ ref, post, answered, onCancelAnswer, onSend }: CommentFieldProps) {
  // The id is turned into text, so 7 and '7' find the same draft. The map is read for the first
  // render only: if `post` changed without a new mount, the old text would stay in the field.
  const [text, setText] = useState(begun.get(String(post)) ?? '');
  // Every change of the text has to go through here. With `setText` alone, the map would bring
  // back an outdated draft at the next mount.
  const write = (next: string) => {
    begun.set(String(post), next);
    setText(next);
  };
  const isEmpty = text.trim() === '';
  // Spaces at both ends are cut before the length is checked. On a fault, the toast is shown and
  // the text stays for correction. Otherwise the field and its draft are emptied before `onSend`
  // gets the trimmed text.
  const send = () => {
    const written = text.trim();
    const fault = lengthFault(written, LONGEST);
    if (fault) return showToast(fault);
    write('');
    onSend(written);
  };

  return (
    <View style={styles.bar}>
      {answered !== undefined && (
        <View style={styles.answering}>
          <Text numberOfLines={1} style={[CommonStyle.fontRegular12, styles.answered]}>
            Replying to <Text style={CommonStyle.fontMedium12}>{answered}</Text>
          </Text>
          <View style={styles.dot} />
          <PressArea onPress={onCancelAnswer}>
            <Text style={[CommonStyle.fontMedium12, styles.cancel]}>Cancel</Text>
          </PressArea>
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.field}>
          {answered !== undefined && (
            <Text aria-hidden numberOfLines={1} style={[CommonStyle.fontMedium12, styles.chip]}>
              {beginningOf(answered, SHORT_NAME)}
            </Text>
          )}
          <GrowingField
            ref={ref}
            aria-label="Write a Comment"
            placeholder="Write a Comment..."
            value={text}
            maxLength={LONGEST}
            onChangeText={write}
            style={styles.text}
          />
        </View>
        <PressArea label="Send" disabled={isEmpty} onPress={send} style={styles.send}>
          <Picture
            source={isEmpty ? Pictures.send : Pictures.send_red}
            fit="contain"
            style={styles.icon}
          />
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(15),
    paddingTop: moderateScale(10),
    paddingBottom: moderateScale(10) + edges.bottom,
    borderTopWidth: 1,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
  answering: inRow(8),
  answered: { flexShrink: 1 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Colors.TabDeactivate },
  cancel: { color: Colors.Common_Red },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: moderateScale(10) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: moderateScale(14),
    borderRadius: moderateScale(20),
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  chip: {
    marginTop: moderateScale(9),
    marginRight: moderateScale(6),
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(3),
    borderRadius: moderateScale(11),
    overflow: 'hidden',
    backgroundColor: Colors.LineGreyColor,
  },
  text: { flex: 1, minHeight: 40, maxHeight: textBoxScale(80) },
  send: { height: 40, justifyContent: 'center' },
  icon: { width: moderateScale(26), height: moderateScale(26) },
});
