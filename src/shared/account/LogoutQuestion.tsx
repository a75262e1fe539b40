import { Dialog } from '@/components/overlay/Dialog';

import { CallLogoutApi } from './logout';

/** Makes sure that the member means it. */
export const LogoutQuestion = ({ onCancel }: { onCancel: () => void }) => (
  <Dialog
    title="Logout"
    text="Are you sure you want to logout?"
    onConfirm={CallLogoutApi}
    onCancel={onCancel}
  />
);
