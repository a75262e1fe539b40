import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { GrowingField } from '@/components/GrowingField';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { sendKey } from '@/components/sendKey';
import type { ChatPartner } from '@/core/chat/records';
import { ManageData } from '@/core/ManageData';
import { emitNow } from '@/core/socket';
import { showToast } from '@/core/toast';

interface MessageBarProps {
  partner: ChatPartner;
  placeholder: string;
  onSend: (text: string) => void;
}

/** The server takes no more. */
const LONGEST = 20_000;
/** By then the conversation stands still. */
const STANDS = 1000;

/** Where the member writes. It keeps what is typed to itself, so that nothing else is drawn for a letter. */
export function MessageBar({ partner, placeholder, onSend }: MessageBarProps) {
  const [text, setText] = useState('');
  const field = useRef<TextInputInstance>(null);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => field.current?.focus(), STANDS);
      return () => clearTimeout(timer);
    }, []),
  );

  const type = (next: string) => {
    // Left as it was: half of what somebody pastes may say something else.
    if (next.length > LONGEST) return showToast('A message can have 20,000 letters at most.');
    setText(next);
    emitNow('typing', { sender_id: ManageData.LoginUserID, receiver_id: partner.user_id });
  };
  const isEmpty = text.trim() === '';
  const send = () => {
    if (isEmpty) return;
    setText('');
    onSend(text.trim());
    field.current?.focus();
  };

  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <GrowingField
          ref={field}
          aria-label={placeholder}
          placeholder={placeholder}
          value={text}
          onChangeText={type}
          {...sendKey(send)}
          style={styles.text}
        />
      </View>
      <PressArea
        label="Send"
        disabled={isEmpty}
        onPress={send}
        style={[styles.send, isEmpty && styles.resting]}
      >
        <Icon source={Pictures.sendfilled} size={40} />
      </PressArea>
    </View>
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
    paddingHorizontal: moderateScale(16),
    borderRadius: 22,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  text: { minHeight: 44, maxHeight: 130 },
  send: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  resting: { opacity: 0.4 },
});
