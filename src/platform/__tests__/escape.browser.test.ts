/*
 * Checks that Escape runs a handler added with onBack, but not the fallback: the second press adds
 * nothing to heard.
 */
import { onBack, setBackFallback } from '../screen/back';

test('Escape closes a sheet above a page, but never the page itself', () => {
  const heard: string[] = [];
  const closed = onBack(() => heard.push('sheet') > 0);
  setBackFallback(() => heard.push('page') > 0);
  const pressEscape = () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));

  pressEscape();
  closed();
  pressEscape();
  expect(heard).toEqual(['sheet']);
});
