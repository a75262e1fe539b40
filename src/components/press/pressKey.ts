/** On phones, the keys that press a button press everything else too. */
export const pressKey = {};
