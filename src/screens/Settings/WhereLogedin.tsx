/*
 * Puts the Devices list on a settings page without a title.
 */
import { Devices } from './components/Devices';
import { SettingsPage } from './components/SettingsPage';

export const WhereLogedin = () => (
  <SettingsPage>
    <Devices />
  </SettingsPage>
);
