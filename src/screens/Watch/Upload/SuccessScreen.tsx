/*
 * Tells the member that the upload succeeded, and names `WatchMain` as the next screen.
 */
import { SuccessPage } from '@/shared/uploads/SuccessPage';

export const SuccessScreen = () => (
  <SuccessPage
    title="Testimony uploaded successfully"
    text="Explore and download your favorite testimonials"
    next="WatchMain"
  />
);
