/*
 * Shows a card that invites the member to upload a testimonial; it keeps no state, and its button
 * does no more than open the `WatchSelectTestmonial` screen.
 */
import { Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { open } from '@/navigation/open';
import { InvitingCard } from '@/shared/uploads/InvitingCard';

export const UploadCard = () => (
  <InvitingCard
    picture={ImageAssets.mikegirl}
    side="left"
    button="Upload testimonial"
    icon={ImageAssets.plusIconWhite}
    onPress={() => open('WatchSelectTestmonial')}
  >
    <Text style={CommonStyle.fontMedium16White}>Bearing witness to God is truly doing a duty</Text>
  </InvitingCard>
);
