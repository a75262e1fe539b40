import type { HostedEvent } from '@/core/records/events';
import type { Place } from '@/core/records/places';
import { ConstantData } from '@/core/text/ConstantData';
import { lengthFault } from '@/core/text/formRules';
import { plainNumber } from '@/core/text/plainNumber';
import { fromLocal, localIn, setDateToLocal } from '@/core/text/time';
import type { FilePart } from '@/platform/files/files';

/** Address and coordinates are one value, so that they always belong to the same place. */
export interface EventPlace {
  location: string;
  latitude: number;
  longitude: number;
}

export interface EventForm {
  event_name: string;
  description: string;
  place: EventPlace | null;
  /** For example "2024-12-31". Day and time are in the time zone of the device. */
  event_date: string;
  /** For example "18:30:00". */
  event_time: string;
  /** A new picture, the path of the current one, or "" if there is none. */
  image: FilePart | string;
}

export const emptyForm: EventForm = {
  event_name: '',
  description: '',
  place: null,
  event_date: '',
  event_time: '',
  image: '',
};

export const placeFrom = ({ formatted_address, geometry: { location } }: Place): EventPlace => ({
  location: formatted_address,
  latitude: location.lat,
  longitude: location.lng,
});

/** Fills the form with the values of an existing event. */
export function formOf(event: HostedEvent): EventForm {
  const { event_name, description, location, latitude, longitude, image, event_date } = event;
  const isFound = latitude !== undefined && longitude !== undefined;
  return {
    event_name,
    description,
    place: isFound ? { location, latitude, longitude } : null,
    event_date: setDateToLocal(event_date),
    event_time: localIn('HH:mm:ss')(event_date) || event.event_time,
    image,
  };
}

export const LONGEST_NAME = 100;

/**
 * Removes characters that the name of an event must not contain. Only the letters A to Z, digits, full stops
 * and white space are allowed.
 */
export const plainLetters = (text: string) => plainNumber(text).replace(/[^a-z0-9.\s]/gi, '');

/** Whether the chosen time isn't in the future. It may pass while the form is filled in. */
export function isTooSoon({
  event_date,
  event_time,
}: Pick<EventForm, 'event_date' | 'event_time'>) {
  const now = fromLocal(Date.now()).format('YYYY-MM-DD HH:mm');
  return event_date !== '' && `${event_date} ${event_time.slice(0, 5)}` <= now;
}

/** An event that has begun can still be edited, as long as its time stays the same. */
const isMoved = (form: EventForm, before: EventForm) =>
  form.event_date !== before.event_date || form.event_time !== before.event_time;

/** The message for each field with a mistake, in the order in which the member sees them. */
export const faultsOf = (form: EventForm, before = emptyForm) => ({
  event_name:
    form.event_name.trim().length < 4
      ? ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EVENT_NAME
      : lengthFault(form.event_name.trim(), LONGEST_NAME),
  description: form.description.trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_DESCRIPTION,
  place: form.place?.location.trim()
    ? undefined
    : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EVENT_LOCATION,
  event_date: form.event_date ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EVENT_DATE,
  event_time: form.event_time ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EVENT_TIME,
  image: form.image ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_EVENT_THUMBNAIL,
  moment:
    isMoved(form, before) && isTooSoon(form)
      ? ConstantData.MESSAGE_ERROR_PLEASE_PICK_PROPER_EVENT_TIME
      : undefined,
});

/** The fields of a new event. The picture is only included if a new one was chosen. */
export const fieldsOf = ({ place, image, ...form }: EventForm) => ({
  event_name: form.event_name.trim(),
  description: form.description.trim(),
  latitude: place!.latitude,
  longitude: place!.longitude,
  event_date: form.event_date,
  event_time: form.event_time,
  location: place!.location.trim(),
  image: typeof image === 'string' ? undefined : image,
});

export type EventFields = ReturnType<typeof fieldsOf>;

/** The fields of a changed event. The server expects them in another order than for a new one. */
export const changesOf = ({ id, image: old_image }: HostedEvent, fields: EventFields) => {
  const { event_name, description, location, event_date, event_time, ...more } = fields;
  return { event_name, description, location, event_date, event_time, id, old_image, ...more };
};
