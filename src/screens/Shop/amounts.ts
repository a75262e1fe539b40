/**
 * The difference between the list price and the price. It is calculated in hundredths, so that it has at most
 * two decimals, and "0" if the amounts aren't numbers.
 */
export function discount(listPrice: string, price: string): string {
  const hundredths = Math.round(Number(listPrice) * 100) - Math.round(Number(price) * 100);
  return String((hundredths || 0) / 100);
}

/** The text for a delivery charge. Without a charge, the server sends "0", "0.00" or an empty text. */
export const chargeText = (charge: string) => (Number(charge) > 0 ? `Rs. ${charge}` : 'Free');
