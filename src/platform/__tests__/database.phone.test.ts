/*
 * Checks that statements on one database don't spoil each other when one of them fails.
 */
import { openDatabase } from '../storage/database';

test('a failed transaction undoes its own changes, but no others', async () => {
  const database = await openDatabase('chat');
  await database.run('CREATE TABLE message (text TEXT)');

  const failing = database.transaction(async (inside) => {
    await inside.run('INSERT INTO message VALUES (?)', ['half done']);
    throw new Error('connection lost');
  });
  // Called while the transaction is still open, and not through inside. Its row must survive the
  // rollback, so "just arrived" is the only one left.
  const meanwhile = database.run('INSERT INTO message VALUES (?)', ['just arrived']);

  await expect(failing).rejects.toThrow('connection lost');
  await meanwhile;
  const sameFile = await openDatabase('chat');
  expect(await sameFile.all('SELECT text FROM message')).toEqual([{ text: 'just arrived' }]);
});

test('statements after a failed one still run', async () => {
  const database = await openDatabase('other');
  // The rejected statement must not block or fail the transaction that comes after it.
  await expect(database.run('not SQL')).rejects.toThrow();
  expect(await database.transaction(({ all }) => all('SELECT 1 AS one'))).toEqual([{ one: 1 }]);
});
