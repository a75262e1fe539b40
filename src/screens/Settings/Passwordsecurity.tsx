/*
 * Shows two rows, one that opens the password change and one that opens the login alert setting,
 * whose description reads ON or OFF from the login_alert flag.
 */
import { isOn } from '@/core/data/privacy';
import { usePrivacy } from '@/core/hooks/usePrivacy';
import { open } from '@/navigation/open';

import { AccSettingCommon } from './components/AccSettingCommon';
import { SettingsPage } from './components/SettingsPage';

export function Passwordsecurity() {
  const { privacy } = usePrivacy();
  // Nothing waits for the privacy record here, so the second row reads OFF until it has arrived.
  return (
    <SettingsPage title="Password & Security">
      <AccSettingCommon
        title="Change Password"
        description="Use a strong password"
        onPress={() => open('ChangePassword')}
      />
      <AccSettingCommon
        title="Login Alerts"
        description={privacy && isOn(privacy, 'login_alert') ? 'ON' : 'OFF'}
        onPress={() => open('ControlAlert')}
      />
    </SettingsPage>
  );
}
