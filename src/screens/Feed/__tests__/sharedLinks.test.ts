/*
 * Checks which screen a shared link's query opens, and with which parameters.
 */
import { openAbove } from '@/navigation/open';

import { openSharedLink } from '../sharedLinks';

jest.mock('@/navigation/open', () => ({ openAbove: jest.fn() }));

// Ids stay texts. A `newsId` is enough without a type, while a post without its id opens nothing.
test.each([
  ['type=post&post_id=12&post_userId=3', ['PostDetail', { post_id: '12' }]],
  ['type=store&id=4&pp_id=9', ['ProductDetail', { productId: '4', productPriceId: '9' }]],
  ['type=store&id=4', ['ProductDetail', { productId: '4' }]],
  ['type=liveEvent&id=7', ['BookEvent', { ITEMDATA: '7' }]],
  ['type=news&newsId=5', ['TopStoryDetail', { newsId: '5' }]],
  ['type=profile&id=3', ['FriendsProfileMain', { user_id: '3' }]],
  ['newsId=5', ['TopStoryDetail', { newsId: '5' }]],
  ['type=refer&referid=ANNA12', undefined],
  ['type=post', undefined],
  ['', undefined],
])('a link with "%s"', (query, opened) => {
  // Calls would otherwise pile up from row to row. With none, `calls[0]` is undefined, which is
  // what the last rows expect.
  jest.mocked(openAbove).mockClear();
  openSharedLink(new URLSearchParams(query));
  expect(jest.mocked(openAbove).mock.calls[0]).toEqual(opened);
});
