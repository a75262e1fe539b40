/** "0 Friend", "1 Friend", "2 Friends". */
export const counted = (count: number, what: string) => `${count} ${what}${count > 1 ? 's' : ''}`;
