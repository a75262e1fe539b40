/** On phones every key that presses a button presses all else too. */
export const pressKey = {};
