/*
 * Fills the shared `InvitingCard` with the picture and texts for talents. Pressing it opens the
 * same route as the Upload icon in the header of `TalentMain`.
 */
import { Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { open } from '@/navigation/open';
import { InvitingCard } from '@/shared/uploads/InvitingCard';

export const UploadCard = () => (
  <InvitingCard
    picture={ImageAssets.talentImg}
    side="right"
    button="+ Upload Talent"
    onPress={() => open('TalentContentUpload')}
  >
    <Text style={CommonStyle.fontMedium20White}>{'Explore \nYour Talent'}</Text>
    <Text numberOfLines={1} style={CommonStyle.fontRegular13White}>
      Explore Your Talent
    </Text>
  </InvitingCard>
);
