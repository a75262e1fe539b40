import { feedPost } from '../records/posts';
import { filled, id, list, number, optional, record, someOf, text } from '../records/shape';

const row = record({ id, name: text, count: number, note: optional(text) });

test.each([
  [
    'a whole row',
    { id: 1, name: 'Anna', count: 2, note: 'x' },
    { name: 'Anna', count: 2, note: 'x' },
  ],
  [
    'numbers as texts and texts as numbers',
    { id: '1', name: 5, count: '7' },
    { name: '5', count: 7 },
  ],
  ['nothing but an id', { id: 1 }, { name: '', count: 0 }],
  ['null everywhere', { id: 1, name: null, count: null, note: null }, { name: '', count: 0 }],
  ['records for values', { id: 1, name: {}, count: [3], note: [] }, { name: '', count: 0 }],
  ['flags for numbers', { id: 1, count: true }, { name: '', count: 1 }],
])('%s can be read', (_what, given, read) => {
  expect(row.read(given)).toMatchObject({ note: undefined, ...read });
});

test.each([[null], [undefined], [''], ['text'], [7], [[]], [{}], [{ id: null }], [{ id: {} }]])(
  '%j is no row',
  (given) => expect(row.read(given)).toBeUndefined(),
);

test('a list leaves out what it can’t read, and keeps what else came with a row', () => {
  const given = [null, { id: 1, more: true }, {}, 'row', { id: 2 }];
  expect(list(row).read(given)).toMatchObject([{ id: 1, more: true }, { id: 2 }]);
  expect(list(row).read({ 0: { id: 1 } })).toBeUndefined();
});

test('a list that must have rows is nothing without one', () => {
  expect(filled(list(row)).read([{ id: 1 }])).toHaveLength(1);
  expect(filled(list(row)).read([null])).toBeUndefined();
});

test('counters that didn’t come take nothing away', () => {
  const counters = someOf({ like: number, saved: text });
  expect(counters.read({ like: '4', saved: null })).toEqual({ like: 4 });
  expect(counters.read([])).toEqual({});
});

test('a post of which only the id can be read can still be drawn', () => {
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
