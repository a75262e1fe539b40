/*
 * Shows a paged list of people with a button for each, and blocks or unblocks one after a
 * confirmation. A tap on the button sets chosen, which opens PersonQuestion; confirming runs act.
 * On success the dialog closes and onDone receives the person. The entries belong to the caller,
 * so taking the person out of the list is up to onDone.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { SmallButton } from '@/components/press/SmallButton';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';
import type { FriendSummary } from '@/core/records/people';
import { actOnPerson } from '@/shared/people/actOnPerson';
import { PersonQuestion } from '@/shared/people/PersonQuestion';
import { PersonRow } from '@/shared/people/PersonRow';

import { SIDE } from './SettingsPage';

/**
 * Accepts the props of PagedList and passes them on, apart from renderItem, which is set here.
 */
interface BlockListProps extends Omit<
  ComponentProps<typeof PagedList<FriendSummary>>,
  'renderItem'
> {
  action: 'block' | 'unblock';
  /** The text of the dialog, if it isn't the usual one. */
  textFor?: (name: string) => string;
  /** Called when a person was blocked or unblocked. */
  onDone: (person: FriendSummary) => void;
}

/** People whom the member can block or unblock. */
export function BlockList({ action, textFor, onDone, ...list }: BlockListProps) {
  // The person the dialog is about; undefined means that no dialog is open.
  const [chosen, choose] = useState<FriendSummary>();
  const { busy, run } = useTask();
  const title = { block: 'Block', unblock: 'Unblock' }[action];

  async function act(person: FriendSummary) {
    // No message is needed: the person disappears from the list.
    if (!(await run(() => actOnPerson(person, action, '')))) return;
    // Reached only after success. Otherwise the dialog stays open for the same person, who can be
    // confirmed again or cancelled.
    choose(undefined);
    onDone(person);
  }

  // The refresh prop has to come after the spread of list, because it overrides the caller's
  // value: refreshing is offered only after a failure. The dialog's text is added by a spread so
  // that PersonQuestion gets no text prop at all when textFor is missing.
  return (
    <>
      <PagedList
        {...list}
        refresh={list.failed ? list.refresh : undefined}
        keyExtractor={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <PersonRow person={item}>
              <SmallButton
                grey
                title={title}
                label={`${title} ${item.full_name}`}
                onPress={() => choose(item)}
              />
            </PersonRow>
          </View>
        )}
        contentContainerStyle={styles.list}
      />
      {chosen && (
        <PersonQuestion
          action={action}
          name={chosen.full_name}
          {...(textFor && { text: textFor(chosen.full_name) })}
          confirmText={title}
          onCancel={() => choose(undefined)}
          onConfirm={() => void act(chosen)}
        />
      )}
      {busy && <ProgressBar />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: moderateScale(16) },
  row: { marginHorizontal: SIDE },
});
