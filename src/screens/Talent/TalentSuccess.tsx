/*
 * Confirms a finished upload and names `TalentMain` as the next page.
 */
import { SuccessPage } from '@/shared/uploads/SuccessPage';

export const TalentSuccess = () => (
  <SuccessPage
    title="Talent uploaded successfully"
    text="Explore your favorite Talent"
    next="TalentMain"
  />
);
