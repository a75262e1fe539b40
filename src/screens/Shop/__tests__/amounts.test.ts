import { chargeText, discount } from '../amounts';

test.each([
  ['100.1', '90.05', '10.05'],
  ['1497', '1248', '249'],
  ['299', '249.50', '49.5'],
  ['', '', '0'],
  ['odd', '5', '0'],
])('%s for %s saves %s', (listPrice, price, saved) => {
  expect(discount(listPrice, price)).toBe(saved);
});

test.each([
  ['0.00', 'Free'],
  ['', 'Free'],
  ['40', 'Rs. 40'],
  ['40.50', 'Rs. 40.50'],
])('a charge of "%s" shows as %s', (charge, shown) => {
  expect(chargeText(charge)).toBe(shown);
});
