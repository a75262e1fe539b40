/*
 * Fills `LeavingQuestion` with the texts for a logout, and runs `CallLogoutApi` on confirmation.
 */
import { LeavingQuestion } from './LeavingQuestion';
import { CallLogoutApi } from './logout';

export const LogoutQuestion = ({ onCancel }: { onCancel: () => void }) => (
  <LeavingQuestion
    title="Logout"
    text="Are you sure you want to logout?"
    onConfirm={CallLogoutApi}
    onCancel={onCancel}
  />
);
