/*
 * Lets the member deactivate or delete the account. The chosen way drives the whole screen: its
 * title labels the button, its question is shown for confirmation, and its status goes to the
 * server. Only after the confirmation does leaveBy send the request, and then it ends the login on
 * this device too, in a manner that depends on the answer and on who is signed in by then.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RadioMark } from '@/components/form/RadioMark';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { removeGuestUser } from '@/core/connection/GuestLoginActions';
import { ask } from '@/core/connection/request';
import { endLogin, finishLogout, isSignedIn, sameLogin } from '@/core/connection/session';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import { LeavingQuestion } from '@/shared/account/LeavingQuestion';

import { SettingsPage, SIDE } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';

interface Way {
  /** The server's code for this choice. */
  status: number;
  /**
   * Both the heading of the card and the label of the button in the footer.
   */
  title: string;
  text: string;
  /**
   * Spread into LeavingQuestion, so the keys must be names of its props.
   */
  question: { title: string; text: string };
}

/**
 * The first entry is chosen when the screen opens, so the way that can be undone should stay
 * first. The status is also the React key and has to be unique.
 */
const ways: Way[] = [
  {
    status: 0,
    title: 'Deactivate Account',
    text: 'We are sorry that you are leaving, we understand you need a break for sometime.You can deactivate your account now and can re-activate anytime you wish to get back.',
    question: {
      title: 'Confirm Deactivate',
      text: 'If you wish to deactivate your account, then click on the confirm button below. Once deactivated, you can reactivate your account anytime you wish to continue with the platform.',
    },
  },
  {
    status: 2,
    title: 'Delete Account',
    text: 'We are sorry to hear that you want to permanently delete your account. We respect your decision. When you delete your account, your profile, videos, pictures, likes, comments, followers and all the data will be removed permanently.',
    question: {
      title: 'Confirm Delete',
      text: 'If you wish to delete your account, then click on the confirm button below.',
    },
  },
];

/** The server ends the login before it answers, so the member may be signed out when the answer comes. */
async function leaveBy({ status }: Way) {
  // Taken before the request, because it has to remember the login that asked. The function it
  // returns is called after the answer, to compare that login with the current one.
  const isSameLogin = sameLogin();
  const fields = { status };
  const answer = await ask({ path: ApiList.DELETE_DEACTIVATE, fields, outlivesLogin: true });
  // Somebody else may have signed in by then.
  if (isSignedIn() && !isSameLogin()) return;
  // On any other answer, such as a lost connection, the account is taken to be unchanged and the
  // member stays signed in. `loginOver` goes on, because the login has ended even though the
  // server didn't confirm the request.
  if (answer.kind !== 'done' && answer.kind !== 'loginOver') return;
  const hasLeft = answer.kind === 'done';
  if (hasLeft) {
    showToast(answer.reply.message);
    removeGuestUser();
  }
  // If the member is still signed in, the login has to be ended first. If it has ended already,
  // just the rest of the logout remains. Unsent data is discarded only after `done`; after
  // `loginOver` the account may still exist, so `discardsUnsent` is false.
  const end = isSignedIn() ? endLogin : finishLogout;
  void end({ discardsUnsent: hasLeft });
}

/** Deactivates or deletes the account. */
export function DeactivateAcc() {
  // Holds the entry of `ways` itself, not a copy, because the cards find the chosen one by
  // comparing with ===.
  const [chosen, choose] = useState(ways[0]);
  const [asking, setAsking] = useState(false);
  // `busy` covers all of leaveBy up to the answer, but not the logout, which isn't awaited there.
  const { busy, run } = useTask();

  return (
    <SettingsPage
      title="Manage Account"
      busy={busy}
      footer={<ButtonComp title={chosen.title} onPress={() => setAsking(true)} />}
    >
      <SettingsText>
        You have the authority to permanently delete or deactivate your account temporarily. If you
        are facing any kind of issue or do not wish to be a part of this community anymore, you can
        leave as per your interest.
      </SettingsText>
      <View role="radiogroup" aria-label="Ways to leave" style={styles.ways}>
        {ways.map((way) => (
          <WayCard key={way.status} way={way} chosen={way === chosen} onPress={() => choose(way)} />
        ))}
      </View>
      {asking && (
        <LeavingQuestion
          {...chosen.question}
          onConfirm={() => void run(() => leaveBy(chosen))}
          onCancel={() => setAsking(false)}
        />
      )}
    </SettingsPage>
  );
}

interface WayCardProps {
  way: Way;
  chosen: boolean;
  onPress: () => void;
}

/**
 * The whole card is the radio button, for touch and for screen readers, so RadioMark only has to
 * show the state.
 */
const WayCard = ({ way, chosen, onPress }: WayCardProps) => (
  <PressArea role="radio" aria-checked={chosen} onPress={onPress} style={styles.way}>
    <RadioMark chosen={chosen} />
    <View style={[styles.card, chosen && styles.chosen]}>
      <Text style={styles.title}>{way.title}</Text>
      <Text style={styles.text}>{way.text}</Text>
    </View>
  </PressArea>
);

/**
 * Every card has a border of the same width, and `chosen` changes just its colour, so nothing
 * moves when the choice changes.
 */
const styles = StyleSheet.create({
  ways: { gap: moderateScale(14), marginHorizontal: SIDE, marginTop: moderateScale(4) },
  way: inRow(14),
  card: {
    flex: 1,
    gap: moderateScale(6),
    padding: moderateScale(14),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(10),
  },
  chosen: { borderColor: Colors.Common_Red },
  title: { ...CommonStyle.fontMedium15, color: Colors.Common_Red },
  text: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A, lineHeight: textScale(18) },
});
