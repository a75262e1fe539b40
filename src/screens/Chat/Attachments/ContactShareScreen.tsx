/*
 * Shows the phone's contacts in a searchable page where several can be chosen. The search text and
 * the chosen contacts are separate states, so narrowing the list doesn't drop a choice that was
 * already made.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ChoosingPage } from '@/components/list/ChoosingPage';
import { Avatar } from '@/components/picture/Avatar';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { contains } from '@/core/text/AppUtils';
import { beginningOf } from '@/core/text/beginningOf';
import type { DeviceContact } from '@/platform/system/contacts';

import { ContactRow } from './components/ContactRow';
import { useContacts } from './useContacts';

const nameOf = ({ name }: DeviceContact) => name;
/**
 * Shortens a name for the narrow chip. A name of 10 characters stays whole, while one of 11 is cut
 * by beginningOf with a limit of 9 and gets three dots.
 */
const shortName = ({ name }: DeviceContact) =>
  name.length > 10 ? `${beginningOf(name, 9)}...` : name;

/** Lets the member choose several contacts of the phone. */
export function ContactShareScreen() {
  // Stays undefined until there is a list. The optional call below passes that on, so ChoosingPage
  // can tell it from an empty result.
  const contacts = useContacts();
  const [search, setSearch] = useState('');
  const [chosen, choose] = useState<DeviceContact[]>([]);
  return (
    <ChoosingPage
      title="Share Contact"
      placeholder="Search for friends"
      text={search}
      onType={setSearch}
      options={contacts?.filter(({ name }) => contains(name, search.trim()))}
      emptyText="No Contact Found"
      emptyPicture={Pictures.no_friends_data}
      idOf={({ id }) => id}
      nameOf={nameOf}
      chosen={chosen}
      onChoose={choose}
      row={(contact) => <ContactRow contact={contact} />}
      chip={(contact) => (
        <View style={styles.chip}>
          <Avatar source="" size={50} />
          <Text style={CommonStyle.fontRegular12}>{shortName(contact)}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ chip: { alignItems: 'center', gap: moderateScale(4) } });
