/*
 * Fetches the server's list of event banners once when the component mounts and shows the first
 * one in an overlay. The answer is held in state, and that state alone decides whether there is
 * anything to show. Closing the overlay or following the picture clears it, so the banner stays
 * away until the component mounts again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTyping } from '@/components/keyboard/useTyping';
import { Overlay } from '@/components/overlay/Overlay';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { id, list, type Of, optional, record, text } from '@/core/records/shape';
import { open } from '@/navigation/open';

const banners = list(
  record({
    image: text,
    /** "1" is about one event, "0" about events in general. */
    type: text,
    event_details: optional(record({ id })),
  }),
);
type Banner = Of<typeof banners>[number];

async function loadBanner(): Promise<Banner | undefined> {
  const answer = await ask({
    path: ApiList.EVENT_BANNER,
    reads: banners,
    token: 'guest',
    quiet: 'refusals',
  });
  // An empty list gives undefined here, which leaves the popup hidden just as a failed request
  // does.
  return answer.kind === 'done' ? answer.data[0] : undefined;
}

/** The server's announcement. It shows once each time its screen opens. */
export function BannerPopup() {
  const [banner, setBanner] = useState<Banner>();
  const focused = useIsFocused();
  const typing = useTyping();

  useEffect(() => {
    void loadBanner().then(setBanner);
  }, []);

  // Losing focus or typing only hides the banner. It stays in state, so it appears again
  // afterwards.
  if (!banner || !focused || typing) return null;
  const close = () => setBanner(undefined);
  const follow = () => {
    close();
    const { type, event_details } = banner;
    // A type "1" without event_details, or an unknown type, only closes the popup.
    if (type === '0') open('EventMainBeforeLogin');
    if (type === '1' && event_details) open('BookEventBeforeLogin', { ITEMDATA: event_details });
  };

  return (
    <Overlay onClose={close} label="Announcement">
      <View style={styles.popup}>
        <PressArea label="Show events" onPress={follow}>
          <Picture source={banner.image} fit="fill" priority="high" style={styles.picture} />
        </PressArea>
        <PressArea label="Close" onPress={close} style={styles.close}>
          <Icon source={ImageAssets.cross} size={32} />
        </PressArea>
      </View>
    </Overlay>
  );
}

/**
 * The picture is a square of about 91% of the width: a width of 396 gives 360.
 */
const SIDE = width / 1.1;

const styles = StyleSheet.create({
  popup: { alignItems: 'center', gap: moderateScale(18) },
  picture: { width: SIDE, height: SIDE, borderRadius: moderateScale(12) },
  close: { padding: moderateScale(6) },
});
