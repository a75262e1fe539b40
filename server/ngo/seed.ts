/*
 * Fills the tables with the NGOs of ngoTexts and three donations. Each NGO is added before its
 * members and pictures, which need its id.
 */
import {
  certificatesOf,
  type HelperName,
  type HelpName,
  helpPictures,
  type SceneName,
  scenes,
} from '../media/index.ts';
import { sampleNamed } from '../members.ts';
import { donate } from './donations.ts';
import { addParts, APPROVED, ngos, PENDING } from './ngos.ts';
import { ngoTexts } from './texts.ts';

const pictures = [...helpPictures, ...scenes];
const pictureOf = (wanted: HelpName | SceneName) =>
  pictures.find(({ name }) => name === wanted)!.image;

/** The NGO that isn't approved yet. */
const NEWEST: HelperName = 'Good as Mended';

export function seedNgos() {
  for (const [name, text] of Object.entries(ngoTexts)) {
    const [cover, ...gallery] = text.pictures.map(pictureOf);
    const ngo = ngos.add({
      owner: sampleNamed(text.owner).id,
      name,
      type: text.type,
      about: text.about,
      work_details: text.work,
      address1: text.address[0],
      address2: text.address[1],
      country_code: text.phone[0],
      phone: text.phone[1],
      fund_taken: text.funds[0],
      fund_given: text.funds[1],
      cover,
      certificates: certificatesOf(name as HelperName).map(({ image }) => image),
      is_approved: name === NEWEST ? PENDING : APPROVED,
    });
    // The names must be separated by a comma and one space; 'A,B' would stay a single member.
    addParts(ngo.id, text.members.split(', '), gallery);
  }
  const anna = sampleNamed('anna');
  // One donation for each status: failed, paid and, by default, pending. They name their NGOs by
  // bare id, so 9, 1 and 5 must exist when the history is read.
  donate(anna, 9, '20', '0');
  donate(anna, 1, '50', '1');
  donate(anna, 5, '10');
}
