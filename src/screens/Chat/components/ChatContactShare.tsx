/*
 * Lets the member pick a contact to send in a chat. useContacts reads the phone's contacts once
 * and keeps those with a usable number. While it reads, the sheet shows a spinner; afterwards it
 * shows a list with one choice, or a form if the list is empty. Both ways end in shareContact,
 * which gets the contact, and closing the sheet is left to the caller.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar';
import { BottomSheet } from '@/components/BottomSheet';
import { ButtonComp } from '@/components/ButtonComp';
import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { edges } from '@/components/safeArea';
import { moderateScale } from '@/components/ScreenSizing';
import { type DeviceContact, readContacts } from '@/platform/contacts';

import { ContactForm } from './ContactForm';

interface ChatContactShareProps {
  /**
   * A contact from the list still carries its id at run time. The type leaves it out, so that a
   * receiver can't rely on it and a contact from the form needs none.
   */
  shareContact: (contact: Omit<DeviceContact, 'id'>) => void;
  onClosePress: () => void;
}

/** Chooses whose number to send: from the phone's contacts, or written down where there are none to read. */
export function ChatContactShare({ shareContact, onClosePress }: ChatContactShareProps) {
  // Undefined means still reading and an empty array means nobody to choose, so the two must stay
  // apart. The check below is for exactly 0, otherwise the form would flash up before the list.
  const contacts = useContacts();
  // Holds the very object from the list, because the rows compare it by identity. That works as
  // long as the list is set only once.
  const [chosen, choose] = useState<DeviceContact>();
  if (contacts?.length === 0) {
    return (
      <BottomSheet form title="Share Contact" onClose={onClosePress}>
        <ContactForm onSend={shareContact} />
      </BottomSheet>
    );
  }
  // The data stays the same array when a row is pressed, so extraData is what makes the list draw
  // its rows again. The Send button appears only after a choice, so it has a contact to pass on.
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
 * Needs at least one phone number, since it reads the first without a check. Lists from
 * useContacts fulfil this.
 */
export const ContactRow = ({ contact: { name, phoneNumbers } }: { contact: DeviceContact }) => (
  <View style={styles.contact}>
    <Avatar source="" size={40} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{name}</Text>
      <Text style={CommonStyle.fontRegular12}>{phoneNumbers[0].number}</Text>
    </View>
  </View>
);

/** A number with fewer digits is none that others could call. */
const SHORTEST = 7;

/** Those of the phone's contacts who can be called; nothing until they are read. */
export function useContacts() {
  const [contacts, setContacts] = useState<DeviceContact[]>();
  // Runs once for each mount. A failed read, such as a refused permission, becomes null and then
  // an empty list, so the caller gets an answer instead of waiting forever. Only the first number
  // of a contact counts: if there is none, the comparison with undefined is false and the contact
  // is dropped.
  useEffect(() => {
    readContacts()
      .catch(() => null)
      .then((all) =>
        setContacts(
          (all ?? []).filter(({ phoneNumbers: [first] }) => first?.number.length >= SHORTEST),
        ),
      );
  }, []);
  return contacts;
}

/**
 * The button adds the bottom edge to its margin, so that it stays clear of the system's area
 * there.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1 },
  row: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(8) },
  chosen: { backgroundColor: Colors.BottomLightGreyColor },
  contact: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  texts: { flexShrink: 1, gap: 2 },
  send: {
    minHeight: moderateScale(48),
    margin: moderateScale(15),
    marginBottom: moderateScale(15) + edges.bottom,
  },
});
