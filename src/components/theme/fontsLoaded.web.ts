import { fontFiles } from './fonts';

const faces = Object.entries(fontFiles).map(
  ([family, address]) => `@font-face { font-family: ${family}; src: url(${String(address)}) }`,
);
// The fonts are added as a style sheet, so that `useSnapshot` can use them in its pictures too.
const sheet = document.createElement('style');
sheet.textContent = faces.join('\n');
document.head.append(sheet);

const loading = (families: string[]) =>
  Promise.allSettled(families.map((family) => document.fonts.load(`16px ${family}`)));

/** Resolves when the fonts of the first screens have loaded. The others load after them. */
export const fontsLoaded = loading(['RobotoRegular', 'RobotoMedium', 'SitkaHeading']);
void fontsLoaded.then(() => loading(Object.keys(fontFiles)));
