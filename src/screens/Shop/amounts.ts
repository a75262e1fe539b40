/**
 * What is saved of a list price. Reckoned in hundredths, so that no more than two decimals come of it;
 * "0" where the amounts aren't numbers.
 */
export function discount(listPrice: string, price: string): string {
  const hundredths = Math.round(Number(listPrice) * 100) - Math.round(Number(price) * 100);
  return String((hundredths || 0) / 100);
}

/** A charge of nothing comes as "0", "0.00" or an empty text. */
export const chargeText = (charge: string) => (Number(charge) > 0 ? `Rs. ${charge}` : 'Free');
