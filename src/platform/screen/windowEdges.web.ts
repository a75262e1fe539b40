/** A browser's bars cover nothing of the page. */
export const windowEdges = () => ({ top: 0, right: 0, bottom: 0, left: 0 });
