import dayjs from 'dayjs';

import { type Area, done, forAnybody } from '../frame.ts';
import { sampleNamed } from '../members.ts';
import { dateText } from '../times.ts';
import { detail, history, order, ticketNews } from './booking.ts';
import {
  calendar,
  endOf,
  type Event,
  eventRecord,
  seatsOf,
  seedEvents,
  tickets,
} from './events.ts';

/** Coming events for which sample members have tickets. They also have tickets for all past events. */
const goingTo = ['Stories Under the Stars', 'The Fishermen’s Service', 'Guitars Round the Fire'];

function seedTickets() {
  const over = calendar().filter((event) => endOf(event) < dayjs().startOf('day').valueOf());
  const next = goingTo.map((name) =>
    calendar().find((event) => event.name === name && isNext(event))!,
  );
  const book = (name: string, booked: Event[]) =>
    booked.forEach((event, index) => {
      const seats = 1 + (index % Math.min(3, event.seat_per_user));
      event.taken -= seats;
      tickets.add({
        ticket_id: `${name.toUpperCase()}-${index + 1}`,
        event: event.id,
        holder: sampleNamed(name).id,
        seats,
        isKnown: true,
      });
    });
  book('anna', [...over, ...next]);
  book('visitor', [...over.slice(-1), ...next.slice(0, 1)]);
}

const isNext = ({ start }: Event) => start > Date.now();
const isRunning = (event: Event) => !isNext(event) && endOf(event) > Date.now();

/** The rest of this week, and the four weeks after it. */
function weeks() {
  const titles = ['This Week', 'Next Week', 'In 2 Weeks', 'In 3 Weeks', 'In 4 Weeks'];
  const sunday = dayjs().add((7 - dayjs().day()) % 7, 'day');
  return titles.map((title, index) => ({
    title,
    start_date: dateText(index ? sunday.add(7 * index - 6, 'day') : undefined),
    end_date: dateText(sunday.add(7 * index, 'day')),
  }));
}

/** The coming events that still have enough free seats, the earliest first. */
const inviting = () => calendar().filter((event) => isNext(event) && fullness(event) < 0.9);
const fullness = (event: Event) => seatsOf(event).booked_seat / event.no_seat;

/** The event of the next seven days for which most of the seats are booked. */
function trending(): Event | undefined {
  const soon = dayjs().add(7, 'day').valueOf();
  return inviting()
    .filter(({ start }) => start < soon)
    .sort((a, b) => fullness(b) - fullness(a))[0];
}

/** Events and their tickets. Visitors can look at the events, and members and guests can book seats. */
export const eventBooking: Area = {
  seed: () => {
    seedEvents();
    seedTickets();
  },

  news: (member, round) => {
    const next = inviting()[round];
    const ticket = tickets.newestFirst.filter(({ holder }) => holder === member.id)[round];
    const message = `${next.name}, in ${next.city}. There are seats left.`;
    return [
      {
        from: member,
        type: '7',
        subject: 'Event near you',
        message,
        other: next.id,
        image: next.thumb,
      },
      ...(ticket ? [{ from: member, ...ticketNews(ticket) }] : []),
    ];
  },

  paths: {
    'api/event': detail,

    'api/eventlist': forAnybody(({ viewer, headers }) => {
      const all = calendar();
      const show = (chosen: Event[]) =>
        chosen.map((event) => eventRecord(event, headers.host, viewer));
      return done({
        current: show(all.filter(isRunning)),
        upcoming: show(all.filter(isNext)),
        past: show(all.filter((event) => !isNext(event) && !isRunning(event)).reverse()),
        week_days: weeks(),
      });
    }),

    'api/trendevent': forAnybody(({ viewer, headers }) => {
      const event = trending();
      return done(event && eventRecord(event, headers.host, viewer));
    }),

    /** The coming events between two days, including both days. */
    'api/getEventListByWeekDay': forAnybody(({ viewer, fields, headers }) => {
      const { start_date = '', end_date = '' } = fields;
      const isWithin = ({ start }: Event) =>
        dateText(start) >= start_date && dateText(start) <= end_date;
      const event = calendar().filter((one) => isNext(one) && isWithin(one));
      return done({ event: event.map((one) => eventRecord(one, headers.host, viewer)) });
    }),

    'api/eventorder': order,
    'api/OrderHistory': history,
  },
};
