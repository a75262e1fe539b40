/*
 * Offers two fixed rows, one for the contact details and one for deactivating or deleting the
 * account, and each only opens its screen by name, with nothing loaded or stored here.
 */
import { open } from '@/navigation/open';

import { AccSettingCommon } from './components/AccSettingCommon';
import { SettingsPage } from './components/SettingsPage';

export const PersonalInfo = () => (
  <SettingsPage title="Account Information">
    <AccSettingCommon
      title="Contact Info"
      description="Manage your phone number and email address"
      onPress={() => open('ContactInfo')}
    />
    <AccSettingCommon
      title="Manage Account"
      description="Temporarily deactivate or delete your account permanently."
      onPress={() => open('DeactivateAcc')}
    />
  </SettingsPage>
);
