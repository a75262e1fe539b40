/*
 * Checks that only the full text spells out 1500, and that the viewer's own like is taken off:
 * 2001 likes leave "2.0k Others".
 */
import { likeText } from '../components/LikeSummary';

test.each([
  [{ you_like: 0, like: 1500 }, '1.5k', '1500'],
  [{ you_like: 0, like: 0 }, '0', '0'],
  [{ you_like: 1, like: 1 }, 'You', 'You'],
  [{ you_like: 1, like: 2 }, 'You and 1 Others', 'You and 1 Others'],
  [{ you_like: 1, like: 2001 }, 'You and 2.0k Others', 'You and 2.0k Others'],
])('the likes of %j are shown as "%s" on a card, and as "%s" in full', (post, onCard, inFull) => {
  expect(likeText(post)).toBe(onCard);
  expect(likeText(post, true)).toBe(inFull);
});
