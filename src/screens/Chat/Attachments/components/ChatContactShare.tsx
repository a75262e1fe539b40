/*
 * Shows a sheet with the phone's contacts, from which one can be chosen and sent. The result of
 * useContacts decides what appears: a spinner while it is undefined, a form if it is empty, and
 * otherwise the list. Both the list and the form hand their contact to the same callback, and
 * neither closes the sheet itself.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { DeviceContact } from '@/platform/system/contacts';

import { useContacts } from '../useContacts';
import { ContactForm } from './ContactForm';
import { ContactRow } from './ContactRow';

interface ChatContactShareProps {
  /**
   * The id is left out of the type because a contact typed in the form has none.
   */
  shareContact: (contact: Omit<DeviceContact, 'id'>) => void;
  onClosePress: () => void;
}

/** Lets the member choose a contact to send. If there are none to choose from, the member types one. */
export function ChatContactShare({ shareContact, onClosePress }: ChatContactShareProps) {
  const contacts = useContacts();
  // Holds the contact object itself. The rows compare it by identity, so the list must keep the
  // same objects between renders, or the mark would vanish.
  const [chosen, choose] = useState<DeviceContact>();
  // Only a loaded, empty list leads to the form. While contacts is undefined, the comparison is
  // false and the sheet below shows the spinner.
  if (contacts?.length === 0) {
    return (
      <BottomSheet form title="Share Contact" onClose={onClosePress}>
        <ContactForm onSend={shareContact} />
      </BottomSheet>
    );
  }
  return (
    <BottomSheet height={0.95} title="Share Contact" onClose={onClosePress}>
      {contacts ? (
        <FlatList
          role="radiogroup"
          aria-label="Contacts"
          data={contacts}
          extraData={chosen}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <PressArea
              role="radio"
              aria-checked={item === chosen}
              onPress={() => choose(item)}
              style={[styles.row, item === chosen && styles.chosen]}
            >
              <ContactRow contact={item} />
            </PressArea>
          )}
          initialNumToRender={15}
          maxToRenderPerBatch={15}
        />
      ) : (
        <ActivityIndicator aria-label="Loading" color={Colors.Common_Red} style={styles.waiting} />
      )}
      {chosen && (
        <ButtonComp
          title="Send"
          onPress={() => shareContact(chosen)}
          btnContainerStyle={styles.send}
        />
      )}
    </BottomSheet>
  );
}

/**
 * In send, marginBottom takes precedence over margin, which adds the bottom safe area below the
 * button.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1 },
  row: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(8) },
  chosen: { backgroundColor: Colors.BottomLightGreyColor },
  send: {
    minHeight: moderateScale(48),
    margin: moderateScale(15),
    marginBottom: moderateScale(15) + edges.bottom,
  },
});
