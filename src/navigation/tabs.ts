/** The tabs in their order, each with the one screen that it holds. */
export const tabs = {
  TabDashboard: 'Dashboard',
  TabFriends: 'Friends',
  TabBooking: 'Event',
  TabNotification: 'Notification',
  TabMore: 'More',
} as const;

export type TabName = keyof typeof tabs;
export type TabScreen = (typeof tabs)[TabName];
