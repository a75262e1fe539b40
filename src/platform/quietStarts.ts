/** A phone's player tells of a video that doesn't start by its status alone. */
export function quietStarts() {}
