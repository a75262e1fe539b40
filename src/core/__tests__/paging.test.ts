/*
 * Tests `paging`, which loads a list page by page and merges the answers into the rows shown.
 * `listWith` gives it a state in a plain variable and an `ask` that stays open until the test
 * answers it. The tests call `renew` for the start of the list and `grow` for its next page,
 * answer the requests in an order they choose, then compare the rows, the requested pages and the
 * progress.
 */
import { type Pages, paging } from '../data/paging';

type Row = { id: number };
type Answer = (ids: number[] | 'failed', lastPage?: number, total?: number) => Promise<void>;

/** A list whose requests are answered by the test. */
function listWith(lastPage = 3) {
  // Null stands for a list that hasn't been loaded, as opposed to an empty one.
  let pages: Pages<Row> = { items: null, page: 1, lastPage: 1 };
  const questions: { page: number; answer: Answer }[] = [];
  const list = paging<Row>({
    idOf: ({ id }) => id,
    get: () => pages,
    set: (next) => void (pages = next),
    ask: (page) =>
      new Promise((resolve) => {
        const answer: Answer = async (ids, last = lastPage, total) => {
          resolve(
            ids === 'failed' ? ids : { items: ids.map((id) => ({ id })), lastPage: last, total },
          );
          // Lets the promise callbacks run, so that the rows are up to date and any follow-up
          // request has been made when `answer` returns.
          await new Promise(setImmediate);
        };
        questions.push({ page, answer });
      }),
  });
  return {
    ...list,
    shown: () => pages.items?.map(({ id }) => id),
    asked: () => questions.map(({ page }) => page),
    // The index counts requests from 0, not pages. The same page can be asked for several times.
    answer: (index: number, ...given: Parameters<Answer>) => questions.at(index)!.answer(...given),
    // Changes the state without telling `paging`, as a deletion elsewhere in the app would.
    remove: (id: number) =>
      void (pages = { ...pages, items: pages.items!.filter((row) => row.id !== id) }),
  };
}

test('a list loads page by page until its end', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [9, 8]);
  void list.grow();
  // The second call comes while page 2 is on its way and makes no further request.
  void list.grow();
  // Row 8 comes again because rows have shifted between the pages. It must be shown once.
  await list.answer(1, [8, 7]);
  void list.grow();
  await list.answer(2, [6]);
  await list.grow();
  expect(list.shown()).toEqual([9, 8, 7, 6]);
  expect(list.asked()).toEqual([1, 2, 3]);
});

test.each([
  ['an empty page', []],
  ['a second page without new rows', [2, 1]],
])('the list goes on after a page without new rows, and ends with %s', async (_what, last) => {
  // The last page is said to be 9, so the page number can't end the list here. One page without
  // new rows isn't the end, but an empty page or a second one without new rows is.
  const list = listWith(9);
  void list.renew();
  await list.answer(0, [2, 1]);
  void list.grow();
  await list.answer(1, [2, 1]);
  void list.grow();
  await list.answer(2, last);
  await list.grow();
  expect(list.asked()).toEqual([1, 2, 3]);
  expect(list.progress()).toEqual({ refreshing: false, growing: false, failed: false });
});

test('loading a list again drops the answer for its next page, which can then be loaded again', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.grow();
  void list.renew();
  // Request 2 is the renewed first page, and request 1 the next page of the old list, which must
  // not be added to the new rows.
  await list.answer(2, [5, 4]);
  await list.answer(1, [2, 1]);
  expect(list.shown()).toEqual([5, 4]);
  void list.grow();
  await list.answer(3, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
});

test('the next page waits for a first page that is loading again, and is requested once', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.renew();
  void list.grow();
  // The list says that it grows although page 2 hasn't been requested yet. That happens after the
  // answer for page 1.
  expect(list.progress().growing).toBe(true);
  await list.answer(1, [5, 4]);
  // The person is still at the end of the list.
  void list.grow();
  await list.answer(2, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
  expect(list.asked()).toEqual([1, 1, 2]);

  void list.renew();
  void list.grow();
  // When the renewal fails, the old rows stay and the waiting call goes on with the page after
  // them.
  await list.answer(3, 'failed');
  await list.answer(4, [1]);
  expect(list.shown()).toEqual([5, 4, 3, 2, 1]);
  expect(list.progress()).toEqual({ refreshing: false, growing: false, failed: false });
});

test.each([
  ['all pages are', { all: true }],
  ['the first page is', {}],
])('the next page doesn’t wait long while %s loading again, and stays', async (_what, extent) => {
  // `answer` waits with `setImmediate`, which would hang if it were faked.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.renew(extent);
  void list.grow();
  await jest.advanceTimersByTimeAsync(1000);
  // Request 2 is the next page, asked for after waiting in vain for the renewal. Its rows join the
  // old ones.
  await list.answer(2, [2, 1]);
  expect(list.shown()).toEqual([4, 3, 2, 1]);
  await list.answer(1, [5, 4]);
  // The page that was added meanwhile is loaded again after the first one, so the list doesn't
  // shrink to a single page.
  await list.answer(3, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
  jest.useRealTimers();
});

test('the answer to the latest request counts, even if an older one comes after it', async () => {
  const list = listWith();
  void list.renew();
  void list.renew();
  await list.answer(1, [2]);
  await list.answer(0, [1]);
  expect(list.shown()).toEqual([2]);

  void list.renew();
  void list.renew();
  await list.answer(3, 'failed');
  // The latest request has failed, so the older answer is used after all.
  await list.answer(2, [3]);
  expect(list.shown()).toEqual([3]);
});

test('a failed page can be loaded again', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, 'failed');
  expect(list.progress().failed).toBe(true);
  void list.renew();
  await list.answer(1, [2, 1]);
  void list.grow();
  await list.answer(2, 'failed');
  expect(list.progress()).toEqual({ refreshing: false, growing: false, failed: true });
  void list.grow();
  await list.answer(3, [0]);
  // A failed page isn't counted as loaded, so the next try asks for the same number.
  expect(list.asked()).toEqual([1, 1, 2, 2]);
  expect(list.shown()).toEqual([2, 1, 0]);
});

test('rows that moved up to a loaded page, because others were removed, are loaded too', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [6, 5, 4]);
  void list.grow();
  await list.answer(1, [3, 2, 1]);
  list.remove(5);
  void list.grow();
  // With three rows to a page, removing 5 moves the first row of page 3 to the end of page 2.
  // Going on with page 3 would miss it.
  expect(list.asked()).toEqual([1, 2, 2]);
});

test('loading all shown pages again removes deleted rows, and keeps the length of the list', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.grow();
  await list.answer(1, [2, 1]);
  void list.renew({ all: true });
  await list.answer(2, [5, 4]);
  // The old rows stay until all pages have come, so the list doesn't jump. After the last answer,
  // 3 is gone because no page has it.
  expect(list.shown()).toEqual([4, 3, 2, 1]);
  await list.answer(3, [2, 1]);
  expect(list.shown()).toEqual([5, 4, 2, 1]);
});

test('a long list keeps its length when it is loaded again twice at the same time', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [6, 5]);
  void list.grow();
  await list.answer(1, [4, 3]);
  void list.grow();
  await list.answer(2, [2, 1]);
  const isRead = list.renew({ all: true });
  await list.answer(3, [6, 5]);
  void list.renew({ all: true });
  // This answers the second page of the first call, which has been replaced by then. It must not
  // cut the list to the rows read so far.
  await list.answer(4, [4, 3]);
  expect(list.shown()).toEqual([6, 5, 4, 3, 2, 1]);
  // The first call was replaced by the second one, so it hasn't loaded the list.
  expect(await isRead).toBe(false);
});

test('with `news`, pages load until a known row comes, and no rows are missing after it', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [6, 5]);
  void list.grow();
  await list.answer(1, [4, 3]);
  void list.renew({ news: true });
  await list.answer(2, [9, 8]);
  await list.answer(3, [7, 5]);
  // Page 1 has no known row, so page 2 follows, and 5 on it ends the loading. Row 6 should stand
  // between 7 and 5 and is dropped, while 4 and 3 after the known row are kept.
  expect(list.shown()).toEqual([9, 8, 7, 5, 4, 3]);

  // Two rows were deleted on another phone, so later rows have moved up to pages that were loaded before.
  void list.renew({ news: true });
  await list.answer(4, [8, 5]);
  expect(list.shown()).toEqual([8, 5, 4, 3]);
  void list.grow();
  // Four rows in pages of two fill two pages, so page 3 is the next.
  expect(list.asked().slice(2)).toEqual([1, 2, 1, 3]);
});

test('with `news`, more pages load if the total tells that rows on them were added or removed', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [1, 2], 3, 6);
  void list.grow();
  await list.answer(1, [3, 4], 3, 6);
  void list.grow();
  await list.answer(2, [5, 6], 3, 6);

  void list.renew({ news: true });
  await list.answer(3, [1, 2], 3, 6);
  // The first page and the total of 6 are unchanged, so one request is enough.
  expect(list.asked().slice(3)).toEqual([1]);

  // 4 was removed on another phone.
  void list.renew({ news: true });
  await list.answer(4, [1, 2], 3, 5);
  // The total of 5 is one less than the 6 rows shown, though page 1 is the same. Page 2 shows that
  // 4 is gone, the remaining rows match the total, and page 3 isn't needed.
  await list.answer(5, [3, 5], 3, 5);
  expect(list.shown()).toEqual([1, 2, 3, 5, 6]);
  expect(list.asked().slice(4)).toEqual([1, 2]);

  // 9 was added.
  void list.renew({ news: true });
  await list.answer(6, [1, 2], 3, 6);
  await list.answer(7, [3, 5], 3, 6);
  // The total of 6 is one more than the 5 rows shown. Pages 1 and 2 bring nothing new, so the
  // search goes on to page 3, where 9 is.
  await list.answer(8, [6, 9], 3, 6);
  expect(list.shown()).toEqual([1, 2, 3, 5, 6, 9]);
});
