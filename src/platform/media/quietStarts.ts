/** On a phone, a video that doesn't start raises no error. */
export function quietStarts() {}
