import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { beautifyAddress, normaliseValue } from '@/components/CommonHelpers';
import { CommonStyle } from '@/components/CommonStyle';
import { Pictures } from '@/components/ImageAssets';
import { MapPicture } from '@/components/MapPicture';
import { Picture } from '@/components/Picture';
import { moderateScale } from '@/components/ScreenSizing';
import { ApiList } from '@/core/ApiList';
import {
  CHAT_MESSAGE_TYPE_AUDIO,
  CHAT_MESSAGE_TYPE_CONTACT,
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_IMAGE,
  CHAT_MESSAGE_TYPE_LOCATION,
} from '@/core/chat/records';
import { openMapPage } from '@/core/places';
import { openAddress } from '@/platform/links';

import { contactIn, documentIn, pointIn } from '../contents';

interface Content {
  /** Draws what the message holds. */
  show: (message: string) => ReactNode;
  /** Where a press on it leads. */
  open?: (message: string) => Promise<void> | undefined;
}

const openFile = (path: string) => openAddress(ApiList.BASE_URL + path);

const LONG_NAME = 30;
const MEGABYTE = 1_000_000;

const sizeOf = (bytes: number) =>
  bytes > MEGABYTE
    ? `${normaliseValue(bytes / MEGABYTE)} MB`
    : `${normaliseValue(bytes / 1000)} KB`;

const Box = ({ title, detail }: { title: string; detail?: string }) => (
  <View style={styles.box}>
    <Text style={CommonStyle.fontMedium14Grey}>{title}</Text>
    {!!detail && <Text style={CommonStyle.fontRegular12Grey9999}>{detail}</Text>}
  </View>
);

/** What a message holds that is no text, by its kind. */
export const contents: Record<string, Content> = {
  [CHAT_MESSAGE_TYPE_IMAGE]: {
    show: (path) => (
      <Picture
        source={path}
        label="Picture"
        placeholder={Pictures.dummy_wallimage}
        style={styles.picture}
      />
    ),
  },

  [CHAT_MESSAGE_TYPE_AUDIO]: {
    show: () => <Box title="Audio" />,
    open: openFile,
  },

  [CHAT_MESSAGE_TYPE_LOCATION]: {
    show: (message) => {
      const point = pointIn(message);
      return point ? (
        <View style={styles.map}>
          <MapPicture point={point} size={200} />
        </View>
      ) : (
        <Box title="Location" />
      );
    },
    open: (message) => {
      const point = pointIn(message);
      return point && openMapPage(point);
    },
  },

  [CHAT_MESSAGE_TYPE_DOCUMENT]: {
    show: (message) => {
      const document = documentIn(message);
      if (!document?.name) return <Box title="Document" />;
      const { name, type, size } = document;
      const title = name.length > LONG_NAME ? beautifyAddress(name, 17, 10) : name;
      return <Box title={title} detail={`${type} - ${sizeOf(size)}`} />;
    },
    open: (message) => {
      const uri = documentIn(message)?.uri;
      return uri ? openFile(uri) : undefined;
    },
  },

  [CHAT_MESSAGE_TYPE_CONTACT]: {
    show: (message) => {
      const contact = contactIn(message);
      return (
        <Box title={contact?.firstName || 'Contact'} detail={contact?.phoneNumbers[0]?.number} />
      );
    },
  },
};

const RADIUS = moderateScale(14);

const styles = StyleSheet.create({
  box: {
    minWidth: 120,
    gap: 2,
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(10),
    borderRadius: RADIUS,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  picture: { width: 220, height: 250, borderRadius: RADIUS },
  map: { borderRadius: RADIUS, overflow: 'hidden' },
});
