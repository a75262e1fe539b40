import { type Pages, paging } from '../data/paging';

type Row = { id: number };
type Answer = (ids: number[] | 'failed', lastPage?: number) => Promise<void>;

/** A list whose server answers when the test says so. */
function listWith(lastPage = 3) {
  let pages: Pages<Row> = { items: null, page: 1, lastPage: 1 };
  const questions: { page: number; answer: Answer }[] = [];
  const list = paging<Row>({
    idOf: ({ id }) => id,
    get: () => pages,
    set: (next) => void (pages = next),
    ask: (page) =>
      new Promise((resolve) => {
        const answer: Answer = async (ids, last = lastPage) => {
          resolve(ids === 'failed' ? ids : { items: ids.map((id) => ({ id })), lastPage: last });
          await new Promise(setImmediate);
        };
        questions.push({ page, answer });
      }),
  });
  return {
    ...list,
    shown: () => pages.items?.map(({ id }) => id),
    asked: () => questions.map(({ page }) => page),
    answer: (index: number, ...given: Parameters<Answer>) => questions.at(index)!.answer(...given),
    remove: (id: number) =>
      void (pages = { ...pages, items: pages.items!.filter((row) => row.id !== id) }),
  };
}

test('a list grows page by page to its end', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [9, 8]);
  void list.grow();
  void list.grow();
  await list.answer(1, [8, 7]);
  void list.grow();
  await list.answer(2, [6]);
  await list.grow();
  expect(list.shown()).toEqual([9, 8, 7, 6]);
  expect(list.asked()).toEqual([1, 2, 3]);
});

test.each([
  ['an empty page', []],
  ['a second page without anything new', [2, 1]],
])('a page that brings nothing new is passed over, and %s is the end', async (_what, last) => {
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

test('a list begun anew drops the page that was on its way, and grows again', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.grow();
  void list.renew();
  await list.answer(2, [5, 4]);
  await list.answer(1, [2, 1]);
  expect(list.shown()).toEqual([5, 4]);
  void list.grow();
  await list.answer(3, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
});

test('the next page is asked for once, though the first is still being read anew', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.renew();
  void list.grow();
  expect(list.progress().growing).toBe(true);
  await list.answer(1, [5, 4]);
  // Its end is still near.
  void list.grow();
  await list.answer(2, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
  expect(list.asked()).toEqual([1, 1, 2]);

  void list.renew();
  void list.grow();
  await list.answer(3, 'failed');
  await list.answer(4, [1]);
  expect(list.shown()).toEqual([5, 4, 3, 2, 1]);
  expect(list.progress()).toEqual({ refreshing: false, growing: false, failed: false });
});

test('a list grows though its first page is slow to come anew', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.renew({ all: true });
  void list.grow();
  await jest.advanceTimersByTimeAsync(1000);
  await list.answer(2, [2, 1]);
  expect(list.shown()).toEqual([4, 3, 2, 1]);
  await list.answer(1, [5, 4]);
  await list.answer(3, [3, 2]);
  expect(list.shown()).toEqual([5, 4, 3, 2]);
  jest.useRealTimers();
});

test('the answer to the latest question stays, in whatever order they come', async () => {
  const list = listWith();
  void list.renew();
  void list.renew();
  await list.answer(1, [2]);
  await list.answer(0, [1]);
  expect(list.shown()).toEqual([2]);

  void list.renew();
  void list.renew();
  await list.answer(3, 'failed');
  await list.answer(2, [3]);
  expect(list.shown()).toEqual([3]);
});

test('what failed can be asked for again', async () => {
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
  expect(list.asked()).toEqual([1, 1, 2, 2]);
  expect(list.shown()).toEqual([2, 1, 0]);
});

test('rows that moved up when others left are found again', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [6, 5, 4]);
  void list.grow();
  await list.answer(1, [3, 2, 1]);
  list.remove(5);
  void list.grow();
  expect(list.asked()).toEqual([1, 2, 2]);
});

test('renewing all that is shown takes what is gone away, and keeps the place', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [4, 3]);
  void list.grow();
  await list.answer(1, [2, 1]);
  void list.renew({ all: true });
  await list.answer(2, [5, 4]);
  expect(list.shown()).toEqual([4, 3, 2, 1]);
  await list.answer(3, [2, 1]);
  expect(list.shown()).toEqual([5, 4, 2, 1]);
});

test('a long list isn’t cut when it is read anew twice', async () => {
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
  await list.answer(4, [4, 3]);
  expect(list.shown()).toEqual([6, 5, 4, 3, 2, 1]);
  // Whoever waits for what is gone to be gone goes on waiting.
  expect(await isRead).toBe(false);
});

test('news are read until they meet what is shown, and nothing is left out below', async () => {
  const list = listWith();
  void list.renew();
  await list.answer(0, [6, 5]);
  void list.grow();
  await list.answer(1, [4, 3]);
  void list.renew({ news: true });
  await list.answer(2, [9, 8]);
  await list.answer(3, [7, 5]);
  expect(list.shown()).toEqual([9, 8, 7, 5, 4, 3]);

  // Another phone has taken away two rows, so that others have moved up into the pages that were read.
  void list.renew({ news: true });
  await list.answer(4, [8, 5]);
  expect(list.shown()).toEqual([8, 5, 4, 3]);
  void list.grow();
  expect(list.asked().slice(2)).toEqual([1, 2, 1, 3]);
});
