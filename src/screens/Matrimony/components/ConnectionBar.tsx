/*
 * Draws the buttons that fit the current connection with the owner of a profile. The state from
 * `useConnection` selects a list in `ways`, and each entry becomes one button of equal width. A
 * press either passes a step to `onStep`, where the caller carries it out, or opens the chat
 * directly.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatrimonyProfile } from '@/core/records/matrimony';
import { openChat } from '@/shared/people/openChat';

import type { Connection } from '../matches';
import { fullName } from '../texts';
import { useConnection } from '../useConnection';
import type { Step } from '../useSteps';

interface ConnectionBarProps {
  profile: MatrimonyProfile;
  onStep: (step: Step) => void;
}

/**
 * One button. Its title also serves as the React key, so titles must differ within a state.
 */
interface Way {
  title: string;
  /** Undefined if the member can only wait. */
  does?: Step | 'chat';
  isGrey?: boolean;
}

/**
 * A state without anything to do still gets a button: `asked` has no `does`, so "Request Sent" is
 * drawn disabled and tells the member that they have to wait.
 */
const ways: Record<Connection, Way[]> = {
  none: [{ title: 'Connect Now', does: 'connect' }],
  asked: [{ title: 'Request Sent', isGrey: true }],
  asksYou: [
    { title: 'Reject', does: 'reject', isGrey: true },
    { title: 'Accept', does: 'accept' },
  ],
  connected: [
    { title: 'Remove Connection', does: 'remove', isGrey: true },
    { title: 'Chat', does: 'chat' },
  ],
};

/** The buttons below another member's profile, such as those to connect, to answer a request or to chat. */
export function ConnectionBar({ profile, onStep }: ConnectionBarProps) {
  const connection = useConnection(profile);
  // Without a state there is no bar, and so no empty strip with a border below the profile.
  if (!connection) return null;

  function go(way: Step | 'chat') {
    // Returning here leaves only `chat` for the code below, which needs no step from the caller.
    // The chat takes the first picture, or an empty text if the profile has none.
    if (way !== 'chat') return onStep(way);
    openChat({
      user_id: profile.user_id,
      full_name: fullName(profile),
      profile_image: profile.file_names[0] ?? '',
    });
  }
  return (
    <View style={styles.bar}>
      {ways[connection].map(({ title, does, isGrey }) => (
        <ButtonComp
          key={title}
          title={title}
          disabled={!does}
          onPress={does && (() => go(does))}
          btnContainerStyle={[styles.button, isGrey && styles.grey]}
          titleStyle={isGrey && CommonStyle.fontMedium14}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
  button: { flex: 1, marginTop: 0 },
  grey: { backgroundColor: Colors.BUTTON_BG },
});
