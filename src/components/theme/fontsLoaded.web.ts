import { fontFiles } from './fonts';

const faces = Object.entries(fontFiles).map(
  ([family, address]) => `@font-face { font-family: ${family}; src: url(${String(address)}) }`,
);
// As a style sheet, so that a picture of a part of the page finds them too.
const sheet = document.createElement('style');
sheet.textContent = faces.join('\n');
document.head.append(sheet);

const loading = (families: string[]) =>
  Promise.allSettled(families.map((family) => document.fonts.load(`16px ${family}`)));

/** Ends when the fonts of the first screens are there; the others follow them. */
export const fontsLoaded = loading(['RobotoRegular', 'RobotoMedium', 'SitkaHeading']);
void fontsLoaded.then(() => loading(Object.keys(fontFiles)));
