import { moderateScale } from '@/components/theme/ScreenSizing';
import type { EventGuest } from '@/core/records/people';

/** "1 Mutual friend" or "5 Mutual friends"; undefined if there are none. */
export const mutualFriends = ({ mutual }: EventGuest) =>
  mutual > 0 ? `${mutual} Mutual friend${mutual > 1 ? 's' : ''}` : undefined;

/** The properties that all lists of guests have in common. */
export const listOfPeople = {
  keyExtractor: ({ user_id }: EventGuest) => String(user_id),
  initialNumToRender: 50,
  contentContainerStyle: {
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(6),
  },
};
