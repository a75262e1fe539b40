import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance, View } from 'react-native';

import { GrowingField } from '@/components/form/GrowingField';
import { sendKey } from '@/components/keyboard/sendKey';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { isSecondTap } from '@/components/press/secondTap';
import { Colors } from '@/components/theme/Colors';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { sendFiles, sendmessage } from '@/core/chat/writing';
import { ManageData } from '@/core/connection/ManageData';
import { emitNow } from '@/core/connection/socket';
import { showToast } from '@/core/device/toast';
import { CHAT_MESSAGE_TYPE_AUDIO, type ChatPartner } from '@/core/records/chat';
import type { FilePart } from '@/platform/files/files';

import { AttachButtons } from '../Attachments/components/AttachButtons';
import { MessageRecordComponent } from '../Attachments/components/MessageRecordComponent';
import { useChatDraft } from '../useChatDraft';

interface MessageBarProps {
  partner: ChatPartner;
  placeholder: string;
  /** Called after something was sent, when it is already shown. */
  onSent: () => void;
}

/** The most characters that the server accepts. */
const LONGEST = 20_000;
/** When the field gets the focus, in milliseconds. The screen has finished its animation by then. */
const FOCUS_AFTER = 1000;

/**
 * The field for a message, with the buttons for voice messages and attachments. It reads the draft itself, so
 * that the conversation isn't rendered again for each letter.
 */
export function MessageBar({ partner, placeholder, onSent }: MessageBarProps) {
  const { text, voice, write } = useChatDraft(partner);
  const [isRecorderOpen, setRecorderOpen] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const focusing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isFocused = useIsFocused();
  const begin = useEffectEvent(() => {
    // A recording that wasn't sent yet is shown again.
    if (voice) setRecorderOpen(true);
    else focusing.current = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
  });
  useEffect(() => {
    if (!isFocused) return;
    begin();
    return () => {
      clearTimeout(focusing.current);
      setRecorderOpen(false);
    };
  }, [isFocused]);

  const type = (next: string) => {
    // A text that is too long isn't cut, because half of a message could be misunderstood.
    if (next.length > LONGEST) return showToast('A message can have 20,000 letters at most.');
    write({ text: next });
    emitNow('typing', { sender_id: ManageData.LoginUserID, receiver_id: partner.user_id });
  };
  const isEmpty = text.trim() === '';
  const isVoiceHidden = isEmpty && voice !== undefined && !isRecorderOpen;
  const recorderLabel = isVoiceHidden ? 'Recorded voice message' : 'Voice message';
  const send = () => {
    if (isEmpty) return;
    write({ text: '' });
    sendmessage(partner, text.trim());
    onSent();
    field.current?.focus();
  };
  const toggleRecorder = () => {
    clearTimeout(focusing.current);
    Keyboard.dismiss();
    setRecorderOpen(!isRecorderOpen);
  };
  const discardVoice = () => {
    setRecorderOpen(false);
    write({ voice: undefined });
  };
  const sendVoice = (spoken: FilePart) => {
    discardVoice();
    const file = { ...spoken, name: 'recordingchataudio.m4a', size: 0 };
    sendFiles(partner, [file], Number(CHAT_MESSAGE_TYPE_AUDIO));
    onSent();
  };

  return (
    <>
      <View style={styles.bar}>
        <View style={styles.field}>
          <GrowingField
            ref={field}
            aria-label={placeholder}
            placeholder={placeholder}
            value={text}
            onChangeText={type}
            // There is no room for both the keyboard and the recorder.
            onFocus={() => setRecorderOpen(false)}
            {...sendKey(send)}
            style={styles.text}
          />
          {text === '' && <AttachButtons partner={partner} onSent={onSent} />}
        </View>
        <PressArea
          label={isEmpty ? recorderLabel : 'Send'}
          aria-expanded={isEmpty ? isRecorderOpen : undefined}
          onPress={(event) => {
            // The button for voice messages replaces Send. The second tap of a double tap must not press it.
            const isSecond = isSecondTap(event);
            if (!isEmpty) send();
            else if (!isSecond) toggleRecorder();
          }}
          style={styles.send}
        >
          <Icon source={isEmpty ? Pictures.record : Pictures.sendfilled} size={40} />
          {isVoiceHidden && <View style={styles.dot} />}
        </PressArea>
      </View>
      {isRecorderOpen && (
        <MessageRecordComponent
          voice={voice}
          onRecorded={(spoken) => write({ voice: spoken })}
          onSend={sendVoice}
          onDiscard={discardVoice}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: moderateScale(8),
    paddingVertical: moderateScale(8),
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: moderateScale(16),
    paddingRight: moderateScale(6),
    borderRadius: 22,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  text: { flex: 1, minHeight: 44, maxHeight: textBoxScale(130) },
  send: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 14,
    height: 14,
    borderWidth: 2,
    borderColor: Colors.Common_White,
    borderRadius: 7,
    backgroundColor: Colors.Common_Red,
  },
});
