const [OPEN, CLOSE] = ['<Container:Directory>', '</Container:Directory>'];

const around = (directory: string) =>
  '<x:xmpmeta xmlns:x="adobe:ns:meta/">' +
  '<rdf:RDF xmlns:rdf="http://www.w3.org/1999/02/22-rdf-syntax-ns#">' +
  '<rdf:Description rdf:about="" hdrgm:Version="1.0"' +
  ' xmlns:hdrgm="http://ns.adobe.com/hdr-gain-map/1.0/"' +
  ' xmlns:Container="http://ns.google.com/photos/1.0/container/"' +
  ` xmlns:Item="http://ns.google.com/photos/1.0/container/item/">${directory}` +
  '</rdf:Description></rdf:RDF></x:xmpmeta>';

/**
 * Returns XMP data of the same length that only names the second picture in a file, with which newer screens
 * show the first one brighter. Empty if there is no second picture.
 */
export function cleanXmp(xmp: string): string {
  if (!xmp.includes('hdrgm:Version')) return '';
  // Some programs leave out the list of pictures, because another segment has one too.
  const start = xmp.indexOf(OPEN);
  const end = xmp.indexOf(CLOSE, start);
  const clean = around(start < 0 || end < 0 ? '' : xmp.slice(start, end) + CLOSE);
  return clean.length > xmp.length ? '' : clean.padEnd(xmp.length);
}
