/*
 * Shows one switch for the member's `active_status` flag with a text that explains it;
 * FlagSwitches gets the flag as a pair of name and label.
 */
import { FlagSwitches } from './components/FlagSwitches';
import { SettingsPage } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';

export const ActiveStatus = () => (
  <SettingsPage title="Active Status">
    <FlagSwitches flags={[['active_status', "Show when you're active."]]} />
    <SettingsText>
      Turn on the active status when you want to be shown active on the platform. You can turn off
      the active status, when you wish to go inactive on the platform.
    </SettingsText>
  </SettingsPage>
);
