/*
 * Shows a switch for the `login_alert` flag, and below it the Devices component, on one settings
 * page.
 */
import { Devices } from './components/Devices';
import { FlagSwitches } from './components/FlagSwitches';
import { SettingsPage } from './components/SettingsPage';

export const ControlAlert = () => (
  <SettingsPage title="Login Alert">
    <FlagSwitches flags={[['login_alert', 'Send login notification']]} />
    <Devices />
  </SettingsPage>
);
