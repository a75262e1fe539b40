/** The styles in `index.html` enlarge the pressable area of elements with this attribute. */
const marked = { dataSet: { reach: '' } };

export const useReach = () => marked;
