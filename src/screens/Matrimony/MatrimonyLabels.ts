import { type Id, isSame } from '@/core/records/shape';

// What the server's codes in a matrimony profile stand for.

export const maritalStatuses = {
  1: 'Never Married',
  2: 'Married',
  3: 'Divorced',
  4: 'Widowed',
  5: 'Annulled',
};

export const employers = {
  1: 'Private Company',
  2: 'Government/Public sector',
  3: 'Defence/Civil Services',
  4: 'Business/Self Employed',
  5: 'Other',
};

export const diets = { 1: 'Vegetarian', 2: 'Eggeterian', 3: 'Non-vegetarian' };

const label = (names: Record<string, string>) => (code: Id) => names[code] ?? '';

export const getMartialStatus = label(maritalStatuses);
export const getWorkingWithStatus = label(employers);
export const getDietStatus = label(diets);

// These are kept and sent as their titles.

export const DoYouHaveChildrenOptions = [
  { id: 1, title: 'No' },
  { id: 2, title: 'Yes, Living together' },
  { id: 3, title: 'Yes, Not living together' },
];

export const NoOfChildrenOptions = [
  { id: 1, title: '1' },
  { id: 2, title: '2' },
  { id: 3, title: '3' },
  { id: 4, title: 'More than 3' },
];

/** Adds an item to those chosen, at the end, or takes it away again. */
export function handleCheckboxPress<Item extends { id: Id }>(
  item: Item,
  chosen: Item[],
  change?: (next: (latest: Item[]) => Item[]) => void,
) {
  const isOther = ({ id }: Item) => !isSame(id, item.id);
  const isChosen = !chosen.every(isOther);
  change?.((latest) => (isChosen ? latest.filter(isOther) : [...latest, item]));
}
