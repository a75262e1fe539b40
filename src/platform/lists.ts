/** Phones draw the further rows of a list as soon as they can; browsers have to be told. */
export {};
