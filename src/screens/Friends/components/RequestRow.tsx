/*
 * Stacks a person's row on a line with the request's age and two buttons. Both answers go to
 * actOnPerson and aren't awaited here. The row keeps no state and doesn't remove itself, so it
 * stays until its parent stops passing this person.
 */
import { StyleSheet, Text, View } from 'react-native';

import { SmallButton } from '@/components/press/SmallButton';
import { TimeAgo } from '@/components/text/TimeAgo';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';
import { actOnPerson } from '@/shared/people/actOnPerson';
import { PersonRow } from '@/shared/people/PersonRow';

/** A friend request, with buttons to accept and reject it. */
export const RequestRow = ({ person }: { person: FriendSummary }) => (
  <View style={styles.request}>
    <PersonRow person={person} detail="has sent you a friend request." />
    <View style={styles.below}>
      <Text style={[CommonStyle.fontRegular12Grey7070, styles.time]}>
        <TimeAgo time={person.created_date} />
      </Text>
      <View style={styles.buttons}>
        <SmallButton
          title="Accept"
          label={`Accept ${person.full_name}`}
          onPress={() => void actOnPerson(person, 'accept')}
        />
        <SmallButton
          grey
          title="Reject"
          label={`Reject ${person.full_name}`}
          onPress={() => void actOnPerson(person, 'reject')}
        />
      </View>
    </View>
  </View>
);

/**
 * The time grows to fill the free width, which pushes the buttons to the far end. If both don't
 * fit in one line, the buttons wrap below the time instead of being squeezed.
 */
const styles = StyleSheet.create({
  request: { paddingBottom: moderateScale(10) },
  below: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: moderateScale(12),
    // Begins below the name, beside the picture.
    paddingLeft: moderateScale(58),
  },
  time: { flexGrow: 1 },
  buttons: { flexDirection: 'row', gap: moderateScale(12) },
});
