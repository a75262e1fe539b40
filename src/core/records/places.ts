import { list, number, type Of, optional, record, type Shape, text } from './shape';

/** Without both a place can't be found on a map, and so is none. */
const degrees: Shape<number> = { read: number.read };

const placeMembers = {
  place_id: text,
  name: text,
  /** The short address, and the full one: a search gives at least one of the two. */
  vicinity: text,
  formatted_address: text,
  geometry: record({ location: record({ lat: degrees, lng: degrees }) }),
};
export const place = record(placeMembers);
export interface Place extends Of<typeof place> {}

const review = record({
  author_name: text,
  profile_photo_url: text,
  relative_time_description: text,
  rating: number,
  text,
});
export interface PlaceReview extends Of<typeof review> {}

export const placeDetails = record({
  ...placeMembers,
  formatted_phone_number: text,
  website: text,
  opening_hours: optional(record({ weekday_text: list(text) })),
  reviews: list(review),
});
export interface PlaceDetails extends Of<typeof placeDetails> {}
