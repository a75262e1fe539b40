/*
 * Loads a title, a description and a recording, and lets the person agree or deny. Either answer
 * goes to the same address with a different value and then leads to the next registration step.
 * The texts wait for the loaded message, while the picture, the player and the buttons are drawn
 * from the start.
 */
import { StyleSheet, Text } from 'react-native';

import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { WhiteButton } from '@/components/press/WhiteButton';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { record, text } from '@/core/records/shape';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { ClipPlayer } from './components/ClipPlayer';
import { registration } from './steps';

/**
 * The shape the answer is read as; "audio" is turned into an address before it reaches the player.
 */
const promise = record({ title: text, description: text, audio: text });

/** The third step: a recorded promise, which the person agrees to or not. */
export function ICommit({ route }: ScreenProps<'ICommit'>) {
  const {
    data: message,
    failed,
    reload,
  } = useLoad({ path: ApiList.GET_AUDIO, token: 'temporary', reads: promise }, { onFocus: true });
  const { busy, submit } = useSubmit();

  // Denying does not end the registration: both values take the same path. An outcome that is
  // neither "done" nor "refused" keeps the screen open, so the person can answer again.
  async function answer(commit: 'agree' | 'deny') {
    const outcome = await submit({ path: ApiList.ICOMMIT, fields: { commit }, token: 'temporary' });
    // Even if the server refuses the answer, the next step follows.
    if (outcome.kind === 'done' || outcome.kind === 'refused')
      replaceScreen(route, registration.after('ICommit'));
  }

  // The player stands outside Loaded and gets no address until the message has come with a
  // recording. An empty "audio" counts as none, so no address is built from it. The buttons do not
  // depend on the message either, so a failed load does not hold up this step.
  return (
    <DarkPage heading="I commit" text="Give Justice To Your Christian Beliefs." busy={busy}>
      <Panel style={styles.card}>
        <Loaded
          dark
          value={message}
          failed={failed}
          onRetry={reload}
          failedText="The message could not be loaded."
        >
          {({ title, description }) => (
            <>
              <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontMedium18White, styles.text]}>
                {title}
              </Text>
              <Text
                numberOfLines={linesOf(2)}
                style={[CommonStyle.fontRegular14White, styles.description]}
              >
                {description}
              </Text>
            </>
          )}
        </Loaded>
        <Picture source={Pictures.music} style={styles.picture} />
        <ClipPlayer address={message?.audio ? pictureAddress(message.audio) : undefined} />
      </Panel>
      <WhiteButton title="I Agree" onPress={() => answer('agree')} />
      <ButtonComp title="Deny" onPress={() => answer('deny')} btnContainerStyle={styles.deny} />
    </DarkPage>
  );
}

/**
 * The deny styles are passed to ButtonComp as its container style. The picture has a fixed size of
 * 220, unlike the scaled measures around it.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  text: { textAlign: 'center' },
  description: { textAlign: 'center', color: Colors.White_Opacity_78 },
  picture: { width: 220, height: 220 },
  deny: {
    minHeight: moderateScale(50),
    marginTop: 0,
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Panel_Ground,
  },
});
