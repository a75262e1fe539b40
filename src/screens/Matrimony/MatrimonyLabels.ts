import { codeTable } from '@/core/records/codeTable';
import { type Id, isSame } from '@/core/records/shape';

// The meaning of the server's codes in a matrimony profile.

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

const label = (names: Record<string, string>) => (code: Id) => codeTable(names)[code] ?? '';

export const getMartialStatus = label(maritalStatuses);
export const getWorkingWithStatus = label(employers);
export const getDietStatus = label(diets);

// These have no codes: their titles are stored and sent.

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

/** Adds an item to the end of the chosen ones, or removes it if it is among them. Without `change`, nothing happens. */
export function handleCheckboxPress<Item extends { id: Id }>(
  item: Item,
  chosen: Item[],
  change?: (next: (latest: Item[]) => Item[]) => void,
) {
  const isOther = ({ id }: Item) => !isSame(id, item.id);
  const isChosen = !chosen.every(isOther);
  change?.((latest) => (isChosen ? latest.filter(isOther) : [...latest, item]));
}
