/*
 * Maps message types to the way their content is drawn and, for places, documents and contacts,
 * opened. Those three read the message text again in both `show` and `open`, and each has to cope
 * with content that can't be read: `show` falls back to a box with a general title, and `open`
 * gives undefined. Since `open` only returns a function, a caller can learn whether a press would
 * do anything before it happens.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MapPicture } from '@/components/media/MapPicture';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showOnMap } from '@/core/data/places';
import {
  CHAT_MESSAGE_TYPE_AUDIO,
  CHAT_MESSAGE_TYPE_CONTACT,
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_IMAGE,
  CHAT_MESSAGE_TYPE_LOCATION,
} from '@/core/records/chat';
import { codeTable } from '@/core/records/codeTable';
import { plainNumber } from '@/core/text/plainNumber';
import { openAddress, showFile } from '@/platform/files/links';

import {
  addressIn,
  contactIn,
  documentIn,
  nameOf,
  pointIn,
  shortName,
  sizeOf,
} from '../Attachments/attachments';
import type { ShownMessage } from '../messages';
import { AudioPlayInChat } from './AudioPlayInChat';

interface Content {
  /** Renders the content of a message. */
  show: (message: ShownMessage, isOwn: boolean) => ReactNode;
  /** Returns the function that opens the content, or undefined if that isn't possible. */
  open?: (message: ShownMessage) => (() => Promise<unknown>) | undefined;
}

interface BoxProps {
  picture: PictureSource;
  title: string;
  detail?: string;
  /** Shown after the detail, and never cut. */
  size?: string;
}

/**
 * Detail and size share one line. With a size, the detail is cut to a single line and shrinks to
 * make room; without one, it may wrap. The detail "PDF" and the size "2 MB" read "PDF - 2 MB", and
 * a size alone has no dash.
 */
const Box = ({ picture, title, detail, size }: BoxProps) => (
  <View style={styles.box}>
    <Icon source={picture} size={38} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{title}</Text>
      <View style={styles.details}>
        {!!detail && (
          <Text
            numberOfLines={size ? 1 : undefined}
            style={[CommonStyle.fontRegular12, styles.detail]}
          >
            {detail}
          </Text>
        )}
        {!!size && (
          <Text style={[CommonStyle.fontRegular12, styles.size]}>
            {detail ? ` - ${size}` : size}
          </Text>
        )}
      </View>
    </View>
  </View>
);

/** How messages that aren't texts are shown and opened, by their types. */
export const contents: Record<string, Content> = codeTable({
  [CHAT_MESSAGE_TYPE_IMAGE]: {
    show: (message) => (
      <Picture
        source={addressIn(message)}
        label="Picture"
        placeholder={ImageAssets.dummyWallpaper}
        style={styles.picture}
      />
    ),
  },

  [CHAT_MESSAGE_TYPE_AUDIO]: {
    // As long as the outbox entry has an upload, the name is that of the picked file. Otherwise it
    // is derived from the message text.
    show: (message, isOwn) => (
      <AudioPlayInChat
        address={addressIn(message)}
        name={message.unsent?.content.upload?.file.name ?? nameOf(message.message)}
        isOwn={isOwn}
      />
    ),
  },

  [CHAT_MESSAGE_TYPE_LOCATION]: {
    show: ({ message }) => {
      const point = pointIn(message);
      return point ? (
        <View style={styles.map}>
          <MapPicture point={point} width={200} height={200} />
        </View>
      ) : (
        <Box picture={Pictures.circle_icon_location} title="Location" />
      );
    },
    // The point is checked now, but the map opens only when the returned function is called.
    // Without a point, `&&` passes the undefined on.
    open: ({ message }) => {
      const point = pointIn(message);
      return point && (() => showOnMap(point));
    },
  },

  [CHAT_MESSAGE_TYPE_DOCUMENT]: {
    // A document with an empty name counts as unknown, so its type and size are left out too and
    // the box says just "Document".
    show: ({ message }) => {
      const document = documentIn(message);
      const known = document?.name ? document : undefined;
      return (
        <Box
          picture={Pictures.circle_icon_document}
          title={shortName(known?.name ?? 'Document')}
          detail={known?.type}
          size={known && sizeOf(known.size)}
        />
      );
    },
    // An unreadable document still goes through `addressIn`, only without a `uri`. While the
    // outbox entry holds an upload, the document can't be opened, even if an address is found.
    open: (message) => {
      const { uri, type } = documentIn(message.message) ?? {};
      const address = addressIn(message, uri);
      const isUploaded = address !== undefined && !message.unsent?.content.upload;
      return isUploaded ? () => showFile(address, type) : undefined;
    },
  },

  [CHAT_MESSAGE_TYPE_CONTACT]: {
    // `||` also skips an empty first name, which `??` would show as a blank title.
    show: ({ message }) => {
      const contact = contactIn(message);
      return (
        <Box
          picture={Pictures.circle_icon_contact}
          title={contact?.firstName || contact?.name || 'Contact'}
          detail={contact?.phoneNumbers[0]?.number}
        />
      );
    },
    open: ({ message }) => {
      const written = contactIn(message)?.phoneNumbers[0]?.number ?? '';
      // Keeps only plus signs and digits: "+1 (555) 010-99" becomes "+155501099". If nothing is
      // left, as with "n/a", the contact can't be opened, which avoids a `tel:` address without a
      // number.
      const number = plainNumber(written).replace(/[^+\d]/g, '');
      return number ? () => openAddress(`tel:${number}`) : undefined;
    },
  },
});

const RADIUS = moderateScale(14);

/**
 * `map` needs `overflow: 'hidden'`, because a rounded View doesn't clip its children by itself.
 */
const styles = StyleSheet.create({
  box: {
    maxWidth: '100%',
    minWidth: 160,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(10),
    borderRadius: RADIUS,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  texts: { flexShrink: 1, gap: 2 },
  details: { flexDirection: 'row' },
  detail: { flexShrink: 1 },
  size: { flexShrink: 0 },
  picture: { width: 220, height: 250, borderRadius: RADIUS },
  map: { borderRadius: RADIUS, overflow: 'hidden' },
});
