/*
 * Shows one person of a connection list, with the buttons for what the member can do about them.
 * The row itself opens the person's profile, while the buttons report a step through `onStep` and
 * leave the work to the caller. Which buttons appear depends on the state from `useConnection`,
 * not on the list that the row is in, so they follow a change of that state.
 */
import { StyleSheet, View } from 'react-native';

import { SmallButton } from '@/components/press/SmallButton';
import { inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import type { ConnectionEntry } from '@/core/records/matrimony';
import { open } from '@/navigation/open';
import { PersonRow } from '@/shared/people/PersonRow';

import type { Connection } from '../matches';
import { useConnection } from '../useConnection';
import type { Step } from '../useSteps';

interface ConnectionRowProps {
  person: ConnectionEntry;
  onStep: (step: Step) => void;
}

/**
 * States that are missing here, `none` and `asked`, get no buttons. Within a state each step may
 * appear once only, since it is the React key.
 */
const buttons: Partial<Record<Connection, { title: string; step: Step }[]>> = {
  asksYou: [
    { title: 'Accept', step: 'accept' },
    { title: 'Reject', step: 'reject' },
  ],
  connected: [{ title: 'Remove', step: 'remove' }],
};

/** A row with somebody who is connected with the member, or who has sent or received a request. */
export function ConnectionRow({ person, onStep }: ConnectionRowProps) {
  const { user_id, full_name, username, file_path } = person;
  const connection = useConnection(person);
  // Undefined both without a state and for a state without buttons, so one check below covers the
  // two cases.
  const offered = connection && buttons[connection];
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <PersonRow
          person={{ user_id, full_name, profile_image: file_path }}
          detail={username}
          onPress={() => open('MatrimonyProfilelDetail', { id: user_id })}
        />
      </View>
      {offered && (
        <View style={styles.buttons}>
          {offered.map(({ title, step }) => (
            <SmallButton
              key={step}
              title={title}
              label={`${title} ${full_name}`}
              grey={step === 'reject'}
              onPress={() => onStep(step)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The person starts from a width of `textBoxScale(170)` and may grow or shrink. Wrapped buttons
 * stay at the right edge because of `flex-end`.
 */
const styles = StyleSheet.create({
  // The buttons move below the name if they don't fit beside it.
  row: {
    ...inRow(8),
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    paddingBottom: moderateScale(10),
  },
  person: { flexGrow: 1, flexShrink: 1, flexBasis: textBoxScale(170) },
  buttons: inRow(8),
});
