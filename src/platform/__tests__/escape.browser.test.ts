import { onBack, setBackFallback } from '../back';

test('Escape closes what lies over a page, and never the page', () => {
  const heard: string[] = [];
  const closed = onBack(() => heard.push('sheet') > 0);
  setBackFallback(() => heard.push('page') > 0);
  const pressEscape = () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));

  pressEscape();
  closed();
  pressEscape();
  expect(heard).toEqual(['sheet']);
});
