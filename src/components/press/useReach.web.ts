/** `index.html` enlarges the reach of whatever carries this mark. */
const marked = { dataSet: { reach: '' } };

export const useReach = () => marked;
