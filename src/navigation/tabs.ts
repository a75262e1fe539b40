/** The names of the tabs from left to right, with the name of the screen in each. */
export const tabs = {
  TabDashboard: 'Dashboard',
  TabFriends: 'Friends',
  TabBooking: 'Event',
  TabNotification: 'Notification',
  TabMore: 'More',
} as const;

export type TabName = keyof typeof tabs;
export type TabScreen = (typeof tabs)[TabName];
