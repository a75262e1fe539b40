/** Phones need no such setting. */
export {};
