/*
 * Checks who hears a push message. One that is delivered before anybody listens waits for the
 * first listener, later ones go to all current listeners, and `stop` ends only its own.
 */
import { deliverPush, onPushTap, type PushData } from '../system/push';

test('only the first listener gets the tap that started the app', () => {
  const [first, second]: PushData[][] = [[], []];
  deliverPush({ type: '4', postId: '57' });
  const stop = onPushTap((data) => first.push(data));
  onPushTap((data) => second.push(data));
  deliverPush({ type: '2' });
  stop();
  deliverPush({ type: '8' });

  expect(first).toEqual([{ type: '4', postId: '57' }, { type: '2' }]);
  expect(second).toEqual([{ type: '2' }, { type: '8' }]);
});
