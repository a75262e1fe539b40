/*
 * Checks the subtraction and the wording of shop amounts, which come as texts.
 */
import { chargeText, discount } from '../amounts';

// For "299" and "249.50", 29900 - 24950 = 4950 hundredths gives "49.5", without a trailing zero.
test.each([
  ['100.1', '90.05', '10.05'],
  ['1497', '1248', '249'],
  ['299', '249.50', '49.5'],
  ['', '', '0'],
  ['odd', '5', '0'],
])('the discount from %s to %s is %s', (listPrice, price, saved) => {
  expect(discount(listPrice, price)).toBe(saved);
});

test.each([
  ['0.00', 'Free'],
  ['', 'Free'],
  ['40', 'Rs. 40'],
  ['40.50', 'Rs. 40.50'],
])('a charge of "%s" is shown as %s', (charge, shown) => {
  expect(chargeText(charge)).toBe(shown);
});
