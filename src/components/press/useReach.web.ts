/** The page's style gives what carries this mark the reach that it lacks. */
const marked = { dataSet: { reach: '' } };

export const useReach = () => marked;
