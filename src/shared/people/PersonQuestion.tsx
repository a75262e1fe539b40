/*
 * Builds the dialog that asks before an action on a person is carried out. The action picks a
 * title and a text from a table, and the name is put into both. Blocking also adds a list of its
 * consequences. The component keeps no state and sends nothing: confirming and cancelling are left
 * to the caller's functions.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Dialog } from '@/components/overlay/Dialog';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';

import type { PersonAction } from './actOnPerson';

/** The actions that have to be confirmed. */
export type AskedAction = Extract<PersonAction, 'unfriend' | 'block' | 'unblock' | 'report'>;

/** A question mark that never moves to a line of its own. */
const MARK = '\u00a0?';

/** Keeps a sentence in its order when it begins with a name written from right to left. */
const LEFT_TO_RIGHT = '\u200e';

/**
 * The `Record` type demands an entry for each asked action, so adding one to `AskedAction` fails
 * to compile until its texts are here.
 */
const questions: Record<AskedAction, (name: string) => { title: string; text: string }> = {
  unfriend: (name) => ({
    title: `Unfriend ${name}`,
    text: `Are you sure you want to remove ${name} from your friend list?`,
  }),
  block: (name) => ({
    title: `Block ${name}`,
    text: `Are you sure you want to block ${name}${MARK}`,
  }),
  unblock: (name) => ({
    title: `Unblock ${name}`,
    text: `Are you sure you want to unblock ${name}?. \nYour profile will no longer be hidden from this person. You can block them anytime from their profile.`,
  }),
  report: (name) => ({
    title: `Report ${name}`,
    text: `Are you sure you want to report ${name}${MARK}`,
  }),
};

/**
 * Drawn just for "block". The texts are also the keys of their rows, so no two may be the same.
 */
const BLOCKED_FROM = [
  'See things you post',
  'Invite you to events',
  'Start a conversation with you',
  'Add you as a friend',
];

/**
 * These props are spread after the table's entry, so a `text` from the caller replaces the one
 * above. Leave it out to keep the default: an explicit undefined would replace it too.
 */
interface PersonQuestionProps extends Pick<
  ComponentProps<typeof Dialog>,
  'text' | 'confirmText' | 'onConfirm' | 'onCancel'
> {
  action: AskedAction;
  name: string;
}

/** Asks the member to confirm an action. */
export const PersonQuestion = ({ action, name, ...dialog }: PersonQuestionProps) => (
  <Dialog {...questions[action](name)} {...dialog}>
    {action === 'block' && (
      <View style={styles.consequences}>
        <Text style={CommonStyle.fontMedium14Grey}>
          {LEFT_TO_RIGHT}
          {name} will no longer be able to:
        </Text>
        {BLOCKED_FROM.map((text) => (
          <View key={text} style={styles.consequence}>
            <Text style={CommonStyle.fontRegular13}>•</Text>
            <Text style={[CommonStyle.fontRegular13, styles.text]}>{text}</Text>
          </View>
        ))}
      </View>
    )}
  </Dialog>
);

const styles = StyleSheet.create({
  consequences: {
    gap: 6,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
  consequence: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
