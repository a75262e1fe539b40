import { list, number, type Of, optional, record, type Shape, text } from './shape';

/** Required: without its position, a place can't be shown. */
const degrees: Shape<number> = { read: number.read };

const placeMembers = {
  place_id: text,
  name: text,
  /** The short address. A search brings this one, the full one below, or both. */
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
