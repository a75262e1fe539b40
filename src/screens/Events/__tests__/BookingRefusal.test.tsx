/*
 * Checks with fake timers that the refusal message is announced exactly once and then closes
 * itself exactly once.
 */
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { OverlayHost } from '@/components/overlay/OverlayHost';

import { BookingRefusal } from '../components/BookingRefusal';

test('a screen reader says why no seats were booked, before the message closes by itself', async () => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const onClose = jest.fn();
  await render(
    <OverlayHost>
      <BookingRefusal message="All seats are taken." onClose={onClose} />
    </OverlayHost>,
  );
  // One second is well within the five that the message stays, so it must have been announced but
  // not closed.
  await act(() => jest.advanceTimersByTime(1000));
  expect(announce.mock.calls).toEqual([['All seats are taken.']]);
  expect(onClose).not.toHaveBeenCalled();
  // Now six seconds have passed in all.
  await act(() => jest.advanceTimersByTime(5000));
  expect(onClose).toHaveBeenCalledTimes(1);
});
