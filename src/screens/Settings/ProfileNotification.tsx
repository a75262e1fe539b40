/*
 * Lists the notification flags with their labels in the order of the rows, while FlagSwitches
 * loads the flags and saves each change itself, which is why this page has no state and no save
 * button.
 */
import { FlagSwitches } from './components/FlagSwitches';
import { SettingsPage } from './components/SettingsPage';
import { SettingsText } from './components/SettingsText';

export const ProfileNotification = () => (
  <SettingsPage title="Notifications">
    <SettingsText>Turn on the notifications of your choice.</SettingsText>
    <FlagSwitches
      flags={[
        ['comment_alert', 'Comments'],
        ['reminder_alert', 'Reminders'],
        ['friend_request_alert', 'Friend Requests'],
        ['birthday_alert', 'Birthdays'],
        ['video', 'Videos'],
        ['events', 'Events'],
        ['article', 'Articles'],
        ['other', 'Other notifications'],
      ]}
    />
  </SettingsPage>
);
