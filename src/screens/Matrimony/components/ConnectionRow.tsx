import { StyleSheet, View } from 'react-native';

import { SmallButton } from '@/components/press/SmallButton';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { ConnectionEntry } from '@/core/records/matrimony';
import { open } from '@/navigation/open';
import { PersonRow } from '@/shared/people/PersonRow';

import { type Connection, useConnection } from '../matches';
import type { Step } from '../useSteps';

interface ConnectionRowProps {
  person: ConnectionEntry;
  onStep: (step: Step) => void;
}

const buttons: Partial<Record<Connection, { title: string; step: Step }[]>> = {
  asksYou: [
    { title: 'Accept', step: 'accept' },
    { title: 'Reject', step: 'reject' },
  ],
  connected: [{ title: 'Remove', step: 'remove' }],
};

/** Somebody who has asked, was asked or is connected. */
export function ConnectionRow({ person, onStep }: ConnectionRowProps) {
  const { user_id, full_name, username, file_path } = person;
  const connection = useConnection(person);
  const offered = connection && buttons[connection];
  return (
    <View style={styles.row}>
      <PersonRow
        person={{ user_id, full_name, profile_image: file_path }}
        detail={username}
        onPress={() => open('MatrimonyProfilelDetail', { id: user_id })}
      />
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

const styles = StyleSheet.create({
  row: { paddingBottom: moderateScale(10) },
  // They begin below the name, beside the picture.
  buttons: { flexDirection: 'row', gap: moderateScale(12), paddingLeft: moderateScale(58) },
});
