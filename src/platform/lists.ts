/** Phones need none of what the browser's half does. */
export {};
