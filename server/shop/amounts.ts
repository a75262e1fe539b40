/** Writes an amount as "249.50" or "249". The server calculates in hundredths to avoid rounding errors. */
export const amountText = (hundredths: number) =>
  (hundredths / 100).toFixed(hundredths % 100 ? 2 : 0);

export const hundredthsIn = (amount: unknown) => Math.round(Number(amount) * 100);

export const percentOff = (price: number, listPrice: number) =>
  Math.round((1 - price / listPrice) * 100);
