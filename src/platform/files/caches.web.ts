/**
 * A page can't clear the browser's cache. Nothing private is put there in the first place, see `unkept`.
 */
export async function clearCaches(_kept: string[]) {}
