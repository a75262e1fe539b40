/*
 * Lets the member type a playlist name, checks it and hands it to `savePlaylist`, which creates or
 * renames depending on `playlist`. The draft lives in this component's state, so it is lost when
 * the dialog closes. A valid name closes the dialog first and is sent afterwards; `onSaved`
 * follows only if the server accepts it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputInstance, View } from 'react-native';

import { taken } from '@/components/form/taken';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import type { MusicPlaylist } from '@/core/records/music';
import { lengthFault } from '@/core/text/formRules';

import { savePlaylist } from '../data';

/**
 * Applies both while typing and, without the outer spaces, on saving.
 */
const LONGEST_NAME = 28;

interface PlaylistNameDialogProps {
  /** The playlist to rename. Without it, the dialog creates a new one. */
  playlist?: MusicPlaylist;
  /**
   * Runs after `onClose`, when the request has succeeded, so it must not rely on the dialog still
   * being mounted.
   */
  onSaved?: () => unknown;
  onClose: () => void;
}

/** Asks for the name of a playlist. It closes at once, and a toast says so if the server refuses the name. */
export function PlaylistNameDialog({ playlist, onSaved, onClose }: PlaylistNameDialogProps) {
  // The old name is read only on the first render. Another `playlist` passed to a mounted dialog
  // wouldn't change the field.
  const [name, setName] = useState(playlist?.name ?? '');
  const field = useRef<TextInputInstance>(null);

  function type(text: string) {
    const fault = lengthFault(text, LONGEST_NAME);
    // The toast judges the text as typed, before `taken` works out from the old and the new text
    // what the field keeps.
    if (fault) showToast(fault);
    setName(taken(text, name, LONGEST_NAME));
  }

  async function save() {
    // "  Gym  " is saved as "Gym", and a name of only spaces becomes empty and gets the message
    // below.
    const chosen = name.trim();
    const fault = chosen ? lengthFault(chosen, LONGEST_NAME) : 'Please enter your playlist name.';
    // With a fault the dialog stays open and the field gets the focus again, so the member can
    // correct the name.
    if (fault) {
      field.current?.focus();
      return showToast(fault);
    }
    // The parent may unmount the dialog here, so nothing after this line may use its state or the
    // field.
    onClose();
    if (await savePlaylist(chosen, playlist)) onSaved?.();
  }

  return (
    <BottomSheet form label="Name your playlist" onClose={onClose} style={styles.sheet}>
      <Text role="heading" style={[CommonStyle.fontMedium20White, styles.centred]}>
        Name your playlist
      </Text>
      <TextInput
        ref={field}
        aria-label="Name your playlist"
        placeholder="My Playlist #1"
        placeholderTextColor={Colors.GREY8080}
        value={name}
        onChangeText={type}
        onSubmitEditing={save}
        autoFocus
        style={styles.name}
      />
      <View style={styles.buttons}>
        <ButtonComp title="Cancel" onPress={onClose} btnContainerStyle={styles.cancel} />
        <ButtonComp
          title={playlist ? 'Update' : 'Create'}
          onPress={save}
          btnContainerStyle={styles.button}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.TabActivate },
  centred: { textAlign: 'center' },
  name: {
    ...CommonStyle.fontMedium24White,
    minHeight: moderateScale(56),
    borderBottomWidth: 1,
    borderBottomColor: Colors.White_Opacity_33,
    textAlign: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  buttons: { flexDirection: 'row', gap: moderateScale(12) },
  button: { flex: 1 },
  cancel: { flex: 1, backgroundColor: Colors.White_Opacity_10 },
});
