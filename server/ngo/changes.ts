import { type Call, done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import type { Table } from '../table.ts';
import { isPicture } from '../uploads.ts';
import { forgetLastForm, writeOnce } from '../writeOnce.ts';
import { addParts, galleries, ngoMembers, ngos, PENDING } from './ngos.ts';
import { ngoTypes } from './texts.ts';

const GONE = 'This NGO is no longer there.';
const NOT_YOURS = 'Only those who registered an NGO can change it.';
const NO_PICTURE = 'Please choose pictures only.';
const LONGEST = 2000;

const textsIn = <Name extends string>({ fields }: Call, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, (fields[name] ?? '').trim()])) as Record<
    Name,
    string
  >;

/** Reads the names of the members from a form. Returns undefined if that isn't possible. */
function namesIn(json = '[]'): string[] | undefined {
  try {
    const names = (JSON.parse(json) as { name: string }[]).map(({ name }) => name.trim());
    return names.every(Boolean) ? names : undefined;
  } catch {
    return undefined;
  }
}

const picturesIn = ({ files }: Call, field: string) =>
  files.filter((file) => file.field === field).map(({ path }) => path);

const changeable = [
  'about',
  'address1',
  'address2',
  'phone',
  'country_code',
  'fund_taken',
  'fund_given',
] as const;

/** Checks the texts of an NGO. Returns the fault, or null. */
function faultIn(texts: Record<string, string>): string | null {
  if (!texts.about || !texts.address1) return 'Please say what the NGO does, and where it is.';
  if (!/^\d{5,15}$/.test(texts.phone)) return 'Please check the phone number.';
  const isTooLong = Object.values(texts).some((text) => text.length > LONGEST);
  return isTooLong ? 'This text is too long.' : null;
}

const register = forMember((call) => {
  const write = () => {
    const texts = textsIn(call, [...changeable, 'name', 'work_details']);
    const names = namesIn(call.fields.member);
    const type = ngoTypes.find(({ id }) => id === Number(call.fields.ngo_type));
    const [cover] = picturesIn(call, 'banner');
    const certificates = picturesIn(call, 'certificate[]');
    const fault = faultIn(texts);
    if (fault) return fault;
    if (!texts.name || !type || !names?.length) return 'Please fill in the whole form.';
    if (!call.files.every(isPicture)) return NO_PICTURE;
    if (!cover || certificates.length === 0) return 'Please add a cover and a certificate.';
    if (ngos.rows.some(({ name }) => name.toLowerCase() === texts.name.toLowerCase())) {
      return 'There is already an NGO with this name.';
    }
    const owner = call.member.id;
    const rest = { owner, type: type.id, cover, certificates, is_approved: PENDING };
    const ngo = ngos.add({ ...texts, ...rest });
    addParts(ngo.id, names, picturesIn(call, 'gallery[]'));
    return ngo;
  };
  return writeOnce(call, call.member.id, ngos, write, 'Your NGO is waiting for its approval.');
});

/** Finds an NGO that the member may change. Returns a text with the reason if there is none. */
function ownNgo(member: Member, id: unknown) {
  const ngo = ngos.get(id);
  if (!ngo) return GONE;
  return ngo.owner === member.id ? ngo : NOT_YOURS;
}

/** Changes an NGO. New members and pictures are added to the others; a new cover replaces the old one. */
const update = forMember((call) => {
  const ngo = ownNgo(call.member, call.fields.ngo_id);
  if (typeof ngo === 'string') return refused(ngo);
  const write = () => {
    const texts = textsIn(call, changeable);
    const names = namesIn(call.fields.member);
    const fault = faultIn(texts);
    if (fault) return fault;
    if (!names) return 'Please check the names of the members.';
    if (!call.files.every(isPicture)) return NO_PICTURE;
    const [cover = ngo.cover] = picturesIn(call, 'banner');
    addParts(ngo.id, names, picturesIn(call, 'gallery[]'));
    return Object.assign(ngo, texts, { cover });
  };
  return writeOnce(call, call.member.id, ngos, write, 'Your NGO is up to date.');
});

/**
 * Makes a handler that removes a member or a picture from an NGO. If it is missing already, the request was
 * repeated after a lost answer.
 */
const removes = (
  table: Table<{ id: number; ngo: number }>,
  field: 'member_id' | 'gallery_id',
  message: string,
) =>
  forMember(({ member, fields }) => {
    const part = table.get(fields[field]);
    const ngo = part && ownNgo(member, part.ngo);
    if (typeof ngo === 'string') return refused(ngo);
    if (part) table.remove(part);
    // The same name can now be added again.
    forgetLastForm(member.id);
    return done('', { message });
  });

export const changePaths = {
  'api/addNgo': register,
  'api/updateNgo': update,
  'api/removeMember': removes(ngoMembers, 'member_id', 'The member is removed.'),
  'api/removeGallery': removes(galleries, 'gallery_id', 'The picture is removed.'),
};
