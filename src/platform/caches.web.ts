/** A browser's cache is out of a page's reach. What holds anything of a member isn't put there, see `unkept`. */
export async function clearCaches(_kept: string[]) {}
