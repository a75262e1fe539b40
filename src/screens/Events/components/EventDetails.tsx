/*
 * Shows an event as one scrolling page: picture, main facts, a foldable block of further facts,
 * description and artists. The scroll position goes into an animated value, from which the shift
 * of the picture is derived, so scrolling needs no new render. The map link and the artists appear
 * only if the event has data for them. Whether the further facts are open is kept in their own
 * component, so folding them doesn't redraw the page.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Section } from '@/components/page/Section';
import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { showOnMap } from '@/core/data/places';
import type { TicketedEvent } from '@/core/records/events';
import { useNativeDriver } from '@/platform/screen/animation';

import { dayAndTime, lengthOf, venueOf } from '../texts';
import { EventCommon } from './EventCommon';

/** All details of an event. The picture scrolls away more slowly than the text below it. */
export function EventDetails({ event }: { event: TicketedEvent }) {
  const { name, thumb, event_date, description, artist } = event;
  // The function creates the value once, on the first render. A new value on a later render would
  // start at 0 again and lose the scroll position.
  const [scrolled] = useState(() => new Animated.Value(0));
  // Writes the vertical offset of each scroll event straight into `scrolled`. With the native
  // driver this works only on an animated component, which is why the page is an
  // `Animated.ScrollView`.
  const follow = Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
    useNativeDriver,
  });
  // After scrolling by 100, the page has moved up by 100 and the picture down by 50, so it seems
  // to move by 50. Clamping keeps the shift at 0 when the page is pulled down past its top, and at
  // 110 once the picture is out of sight. The shift is a transform because the native driver can't
  // animate layout values such as a height.
  const translateY = scrolled.interpolate({
    inputRange: [0, PICTURE],
    outputRange: [0, PICTURE / 2],
    extrapolate: 'clamp',
  });

  // The artists are tested with `> 0` because a bare length of 0 would be drawn as a number
  // outside a `Text`, which React Native doesn't allow. They are keyed by position, so two artists
  // with the same name don't clash.
  return (
    <Animated.ScrollView onScroll={follow} scrollEventThrottle={16} style={CommonStyle.displayFlex}>
      <View style={styles.frame}>
        <Animated.View style={{ transform: [{ translateY }] }}>
          <Picture source={thumb} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
        </Animated.View>
      </View>
      <View style={styles.section}>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        <EventCommon type="calendar" title={dayAndTime(event_date)} />
        <EventCommon type="location" title={venueOf(event)} />
        <MapLink event={event} />
      </View>
      <Facts event={event} />
      <Section title="About">
        <Text style={styles.text}>{description}</Text>
      </Section>
      {artist.length > 0 && (
        <Section title="Artist">
          <View style={styles.strip}>
            <CommonFlatlist
              data={artist}
              keyExtractor={(_artist, index) => String(index)}
              renderItem={({ item }) => (
                <View style={styles.artist}>
                  <Avatar source={item.image} size={76} />
                  <Text numberOfLines={linesOf(2)} style={styles.artistName}>
                    {item.name}
                  </Text>
                </View>
              )}
            />
          </View>
        </Section>
      )}
    </Animated.ScrollView>
  );
}

function MapLink({ event: { latitude, longitude } }: { event: TicketedEvent }) {
  // Compares with `undefined` instead of testing for a falsy value, since 0 is a valid latitude
  // and longitude. If one of the two is missing, there is no link at all.
  if (latitude === undefined || longitude === undefined) return null;
  return (
    <PressArea
      role="link"
      onPress={() => void showOnMap({ latitude, longitude })}
      style={styles.link}
    >
      <Text style={styles.linkText}>View on Maps</Text>
    </PressArea>
  );
}

/**
 * Starts open, and does so again whenever the page is mounted anew. Folding removes the facts from
 * the tree rather than hiding them.
 */
function Facts({ event }: { event: TicketedEvent }) {
  // The two seat numbers are joined with a slash, so 12 and 50 become "12/50". A 0 is kept, while
  // a missing number leaves its side of the slash blank.
  const { category_name, language, booked_seat, no_seat } = event;
  const [isOpen, setOpen] = useState(true);
  return (
    <View style={styles.section}>
      <PressArea aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text style={CommonStyle.fontMedium16Grey}>More Information</Text>
        <View style={isOpen && styles.turned}>
          <Icon source={ImageAssets.dropdownWhite} size={16} color={Colors.GREY4A4A} />
        </View>
      </PressArea>
      {isOpen && (
        <>
          <EventCommon type="category" title={category_name} />
          <EventCommon type="remainingtime" title={lengthOf(event)} />
          <EventCommon type="language" title={language} />
          <EventCommon type="remainingseat" title={`${booked_seat ?? ''}/${no_seat ?? ''}`} />
        </>
      )}
    </View>
  );
}

/**
 * Height of the frame and of the picture, and also the scroll distance over which the picture
 * shifts. The three have to agree. The frame cuts off what the shift pushes below it, or the
 * picture would reach into the text.
 */
const PICTURE = 220;
/**
 * Used as a negative margin by `strip`, so it has to match the side padding of `Section`.
 */
const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  frame: { height: PICTURE, overflow: 'hidden' },
  picture: { width: '100%', height: PICTURE },
  section: { ...CommonStyle.sectionView, gap: moderateScale(10) },
  name: CommonStyle.pageHeadingBlack,
  link: { alignSelf: 'flex-start', minHeight: 24, justifyContent: 'center' },
  linkText: { ...CommonStyle.fontMedium13, color: Colors.Common_Red },
  head: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { ...CommonStyle.fontRegular14Grey, lineHeight: textScale(21) },
  // Reaches to the edges of the screen, past the section's padding.
  strip: { marginHorizontal: -EDGE },
  artist: { width: moderateScale(86), alignItems: 'center', gap: moderateScale(6) },
  artistName: { ...CommonStyle.fontRegular12Grey, textAlign: 'center' },
});
