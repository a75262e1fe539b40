import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageAssets } from '@/components/ImageAssets';
import { Overlay } from '@/components/Overlay';
import { Picture } from '@/components/Picture';
import { PressArea } from '@/components/PressArea';
import { moderateScale, width } from '@/components/ScreenSizing';
import { ApiList } from '@/core/ApiList';
import type { Count } from '@/core/data/records';
import { submitForm } from '@/core/request';
import { useStore } from '@/core/store/Store';
import { callArea } from '@/navigation/areaFunctions';
import { open } from '@/navigation/open';

interface Banner {
  image: string;
  /** "1" is about one event, "0" about events in general. */
  type: Count;
  event_details: { id: Count } | null;
}

/** The server's announcement, once for each opening of the screen that holds it. */
export function BannerPopup() {
  const [banner, setBanner] = useState<Banner>();
  const focused = useIsFocused();
  const guestToken = useStore((state) => state.guestLoginReducer.guestLoginInfo) ?? '';

  useEffect(() => {
    void submitForm<Banner[]>({
      path: ApiList.EVENT_BANNER,
      token: 'guest',
      quiet: 'refusals',
    }).then((outcome) => {
      if (outcome.kind === 'done') setBanner(outcome.reply.data?.[0]);
    });
  }, []);

  if (!banner || !focused) return null;
  const close = () => setBanner(undefined);
  const follow = () => {
    close();
    const type = String(banner.type);
    if (type === '0') open('EventMainBeforeLogin');
    const event = banner.event_details;
    if (type === '1' && event) {
      void callArea('getEventDetailData', guestToken, event.id);
      open('BookEventBeforeLogin', { ITEMDATA: event.id });
    }
  };

  return (
    <Overlay onClose={close} label="Announcement">
      <View style={styles.popup}>
        <PressArea label="Show events" onPress={follow}>
          <Picture source={banner.image} fit="fill" priority="high" style={styles.picture} />
        </PressArea>
        <PressArea label="Close" hitSlop={12} onPress={close} style={styles.close}>
          <Image source={ImageAssets.cross} style={styles.cross} />
        </PressArea>
      </View>
    </Overlay>
  );
}

const SIDE = width / 1.1;

const styles = StyleSheet.create({
  popup: { alignItems: 'center', gap: moderateScale(18) },
  picture: { width: SIDE, height: SIDE, borderRadius: moderateScale(12) },
  close: { padding: moderateScale(6) },
  cross: { width: moderateScale(32), height: moderateScale(32) },
});
