/*
 * Covers the screen with an overlay that holds a close button, the poster of one event and a title
 * floating over the poster. It keeps no state, so the parent decides whether it is shown. Closing
 * and booking are separate callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Overlay } from '@/components/overlay/Overlay';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { EventPoster } from './EventPoster';

interface TrendingpopupProps {
  event: TicketedEvent;
  /**
   * The button calls nothing else, so a parent that wants the popup to go away after this has to
   * remove it itself.
   */
  onBook: () => void;
  /**
   * Called by the close button, and also handed to the `Overlay` for its own ways of closing.
   */
  onClose: () => void;
}

/** The most popular event of the week. Pressing outside the card doesn't close it. */
export const Trendingpopup = ({ event, onBook, onClose }: TrendingpopupProps) => (
  <Overlay place="full" onClose={onClose} ignoresTapBeside label="Trending event of the week">
    <View style={styles.page}>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Icon source={Pictures.floating_close} size={20} color={Colors.Common_White} />
      </PressArea>
      <EventPoster event={event} style={styles.card}>
        <ButtonComp title="Book Now" onPress={onBook} btnContainerStyle={styles.button} />
      </EventPoster>
      <View style={styles.top}>
        <Text role="heading" style={styles.title}>
          #Trending event of the week
        </Text>
      </View>
    </View>
  </Overlay>
);

const EDGE = moderateScale(20);
/**
 * Side of the square close button. It is also part of the title's position, so the title moves
 * along if the button changes its size.
 */
const CLOSE = 44;

/**
 * With an `EDGE` of 20, the card begins at 3 × 20 + 44 = 104, below the padding and the button.
 * The title is placed at 4 × 20 + 44 = 124, so it lies 20 inside the card, and its sides are inset
 * likewise. It comes after the poster in the tree, which puts it on top, and `pointerEvents:
 * 'none'` lets touches through to what is beneath.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: EDGE, paddingVertical: EDGE * 3 },
  close: {
    alignSelf: 'flex-end',
    width: CLOSE,
    height: CLOSE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { flex: 1, borderRadius: moderateScale(24) },
  // Covers the top of the card.
  top: {
    position: 'absolute',
    top: EDGE * 4 + CLOSE,
    right: EDGE * 2,
    left: EDGE * 2,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  title: {
    ...CommonStyle.fontMedium14White,
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(18),
    textAlign: 'center',
    backgroundColor: Colors.Common_BLACK_60,
    overflow: 'hidden',
  },
  button: { minHeight: 48, marginTop: moderateScale(8), borderRadius: 24 },
});
