/*
 * Checks when `onSight` counts a view as visible, using a view of 100 by 100 whose place is given
 * by each case.
 */
import { Dimensions, type ViewInstance } from 'react-native';

import { onSight } from '../screen/sight';

const window = Dimensions.get('window');

// At -50, half of the view is still inside. At -100 its lower edge only touches the window, which
// counts as unseen, as does a view that begins exactly at the far edge.
test.each([
  ['in the middle', 10, 200, true],
  ['half above the window', 10, -50, true],
  ['scrolled out at the top', 10, -100, false],
  ['scrolled out at the bottom', 10, window.height, false],
  ['on the next page', window.width, 200, false],
])('whether a view can be seen %s', async (_place, left, top, isSeen) => {
  jest.useFakeTimers();
  const view = {
    measureInWindow: (tell: (...place: number[]) => void) => tell(left, top, 100, 100),
  } as ViewInstance;
  const listener = jest.fn();
  const end = onSight(view, listener);
  await jest.advanceTimersByTimeAsync(1000);
  expect(listener.mock.calls).toEqual([[isSeen]]);
  end();
  await jest.advanceTimersByTimeAsync(1000);
  expect(listener).toHaveBeenCalledTimes(1);
});
