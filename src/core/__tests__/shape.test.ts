/*
 * Checks how untyped data from outside is turned into records with fixed types. A reader gives
 * back the converted value, or undefined if the data can't be used, and the wrappers for lists and
 * partial records build on that result. The last test applies the same rules to a real record, the
 * post of a feed.
 */
import { feedPost } from '../records/posts';
import { filled, id, list, number, optional, record, someOf, text } from '../records/shape';

/**
 * Without a usable `id` the whole row is rejected. The other fields fall back to '', 0 or
 * undefined.
 */
const row = record({ id, name: text, count: number, note: optional(text) });

test.each([
  [
    'a complete row',
    { id: 1, name: 'Anna', count: 2, note: 'x' },
    { name: 'Anna', count: 2, note: 'x' },
  ],
  [
    'numbers as texts and texts as numbers',
    { id: '1', name: 5, count: '7' },
    { name: '5', count: 7 },
  ],
  ['only an id', { id: 1 }, { name: '', count: 0 }],
  ['null in all fields', { id: 1, name: null, count: null, note: null }, { name: '', count: 0 }],
  ['objects as values', { id: 1, name: {}, count: [3], note: [] }, { name: '', count: 0 }],
  ['booleans as numbers', { id: 1, count: true }, { name: '', count: 1 }],
])('reads a row: %s', (_what, given, read) => {
  expect(row.read(given)).toMatchObject({ note: undefined, ...read });
});

// Each inner array is a list of arguments, so `[[]]` passes an empty array and `[{}]` an empty
// object.
test.each([[null], [undefined], [''], ['text'], [7], [[]], [{}], [{ id: null }], [{ id: {} }]])(
  '%j can’t be read as a row',
  (given) => expect(row.read(given)).toBeUndefined(),
);

test('a list leaves out rows that can’t be read, and keeps unknown fields of the others', () => {
  const given = [null, { id: 1, more: true }, {}, 'row', { id: 2 }];
  expect(list(row).read(given)).toMatchObject([{ id: 1, more: true }, { id: 2 }]);
  // An object with numbers as keys is not taken for a list: the result is undefined, not an empty
  // list.
  expect(list(row).read({ 0: { id: 1 } })).toBeUndefined();
});

test('a `filled` list without rows can’t be read', () => {
  expect(filled(list(row)).read([{ id: 1 }])).toHaveLength(1);
  // The null row is dropped first, and the list that is left is empty, which `filled` rejects.
  expect(filled(list(row)).read([null])).toBeUndefined();
});

test('`someOf` leaves out fields that are missing or can’t be read', () => {
  const counters = someOf({ like: number, saved: text });
  // In `row` a null text becomes '', but here the field disappears, so "not given" can be told
  // from "empty".
  expect(counters.read({ like: '4', saved: null })).toEqual({ like: 4 });
  expect(counters.read([])).toEqual({});
});

test('a post with invalid fields gets empty ones, so that it can be shown', () => {
  const odd = {
    id: 3,
    files: [{ id: 1, image: null }, null],
    comment_list: '',
    like: {},
    type: [],
  };
  expect(feedPost.read(odd)).toMatchObject({
    files: [{ id: 1, image: '', file_type: '' }],
    comment_list: [],
    like: 0,
    description: '',
  });
});
