import { fontFiles } from './fonts';

const faces = Object.entries(fontFiles).map(
  ([family, address]) => new FontFace(family, `url(${String(address)})`),
);
faces.forEach((face) => document.fonts.add(face));

const loading = (wanted: FontFace[]) => Promise.allSettled(wanted.map((face) => face.load()));
const first = ['RobotoRegular', 'RobotoMedium', 'SitkaHeading'];
const isFirst = ({ family }: FontFace) => first.includes(family);

/** Ends when the fonts of the first screens are there; the others follow them. */
export const fontsLoaded = loading(faces.filter(isFirst));
void fontsLoaded.then(() => loading(faces));
