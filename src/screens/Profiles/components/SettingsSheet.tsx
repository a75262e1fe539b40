/*
 * Builds a menu sheet from a fixed table that pairs the texts of a row with the screen it leads
 * to. Rendering splits each entry: the route stays here for the press handler, and the rest goes
 * to the row component as props.
 */
import type { ComponentProps } from 'react';

import { MenuSheet } from '@/components/overlay/MenuSheet';
import { open } from '@/navigation/open';

import { BottomSettingDialog } from './BottomSettingDialog';

/**
 * Takes its fields from the props of the row component, so a change there is checked against the
 * table. `onPress` is left out because it is made during rendering.
 */
type Row = Omit<ComponentProps<typeof BottomSettingDialog>, 'onPress'> & {
  route: 'ProfileEdit' | 'AccountSetting' | 'PostProfileSetting' | 'ManagePosts' | 'SavedPost';
};

/**
 * The array order is the order on screen. The route is also the React key, so two rows must not
 * share one.
 */
const rows: Row[] = [
  {
    type: 'editprofile',
    title: 'Edit Profile',
    description: 'Update your profile',
    route: 'ProfileEdit',
  },
  {
    type: 'accountsetting',
    title: 'Account Settings',
    description: 'Manage your info, activity, security options.',
    route: 'AccountSetting',
  },
  {
    type: 'privacy',
    title: 'Privacy Centre',
    description: 'Control who can see your post and profile.',
    route: 'PostProfileSetting',
  },
  {
    type: 'managepost',
    title: 'Manage Post',
    description: "Remove or hide post you don't want to see anymore",
    route: 'ManagePosts',
  },
  {
    type: 'savedpost',
    title: 'Saved Post ',
    description: 'See your saved collection here',
    route: 'SavedPost',
  },
];

/** The menu of the member's own profile. */
export const SettingsSheet = ({ onClose }: { onClose: () => void }) => (
  <MenuSheet title="Settings and Privacy" onClose={onClose}>
    {rows.map(({ route, ...row }) => (
      <BottomSettingDialog
        key={route}
        {...row}
        onPress={() => {
          onClose();
          open(route);
        }}
      />
    ))}
  </MenuSheet>
);
