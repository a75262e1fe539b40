/*
 * Draws the upper part of the events page from data that the parent has loaded. Current events
 * turn as large slides, weeks appear as boxes, and upcoming events follow as a list of cards.
 * Slides and cards both report to onEvent, boxes to onWeek, so the parent decides where a press
 * leads. The title for past events comes last, because their list follows below this part.
 */
import { StyleSheet } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Pager } from '@/components/list/Pager';
import { SectionTitle } from '@/components/page/SectionTitle';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { EventWeekRange, TicketedEvent } from '@/core/records/events';

import { EventCard } from './EventCard';
import { EventPoster } from './EventPoster';
import { WeekBoxes } from './WeekBoxes';

/**
 * Also shown above the events of a single week.
 */
export const EXPLORE = 'Explore exciting upcoming events around you';

/**
 * Empty lists are allowed: without current events the slides are left out, and without weeks their
 * title goes too. The title of the upcoming events stays in any case.
 */
interface ComingEventsProps {
  current: TicketedEvent[];
  weeks: EventWeekRange[];
  upcoming: TicketedEvent[];
  onEvent: (event: TicketedEvent) => void;
  onWeek: (week: EventWeekRange) => void;
}

/**
 * The part of the page above the past events: the current events, the weeks to filter by, and the upcoming
 * events.
 */
export const ComingEvents = ({ current, weeks, upcoming, onEvent, onWeek }: ComingEventsProps) => (
  <>
    {current.length > 0 && (
      <Pager
        pages={current}
        keyOf={({ id }) => String(id)}
        renderPage={(event) => (
          <PressArea onPress={() => onEvent(event)} style={styles.slide}>
            <EventPoster event={event} style={styles.slide} />
          </PressArea>
        )}
        turnsAfter={2}
        loop
        dots="red"
        dotsStyle={styles.dots}
      />
    )}
    {weeks.length > 0 && (
      <>
        <SectionTitle title="Events" />
        <WeekBoxes weeks={weeks} onPress={onWeek} />
      </>
    )}
    <SectionTitle title="Upcoming Events" text={EXPLORE} />
    <CommonFlatlist
      data={upcoming}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <EventCard event={item} onPress={() => onEvent(item)} />}
    />
    <SectionTitle title="Past Events" />
  </>
);

/**
 * The slide is at least two thirds as high as it is wide, 260 for a width of 390, and may grow.
 * The press area and the poster share the style, so that the poster fills the area.
 */
const styles = StyleSheet.create({
  slide: { flexGrow: 1, minHeight: (width * 2) / 3 },
  dots: { marginTop: moderateScale(12) },
});
