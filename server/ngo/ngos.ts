/*
 * Stores NGOs, their members and their pictures in three tables, and turns the rows into the
 * records that handlers send. Members and gallery pictures are rows of their own that point to
 * their NGO by id, so one can be removed without touching the NGO. The cover and the certificates
 * live in the NGO's row.
 */
import { splitPath } from '../clips.ts';
import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { ngoTypes } from './texts.ts';

export const PENDING = '0';
export const APPROVED = '1';

interface Ngo {
  id: number;
  owner: number;
  name: string;
  /** The id of its type. */
  type: number;
  about: string;
  work_details: string;
  address1: string;
  address2: string;
  /** Without the dialling code. That is in `country_code`, without a plus sign. */
  phone: string;
  country_code: string;
  fund_taken: string;
  fund_given: string;
  /** The path of the picture, relative to the server's root. */
  cover: string;
  certificates: string[];
  is_approved: string;
}

interface Part {
  id: number;
  ngo: number;
}

export const ngos = new Table<Ngo>();
export const ngoMembers = new Table<Part & { name: string }>();
export const galleries = new Table<Part & { path: string }>();

/**
 * Needs the id of an NGO that has already been added. It only appends, so a name that is passed
 * twice becomes two rows.
 */
export function addParts(ngo: number, names: string[], pictures: string[]) {
  names.forEach((name) => ngoMembers.add({ ngo, name }));
  pictures.forEach((path) => galleries.add({ ngo, path }));
}

export const approved = () => ngos.rows.filter(({ is_approved }) => is_approved === APPROVED);

export const ngosOf = (member: Member) =>
  ngos.newestFirst.filter(({ owner }) => owner === member.id);

function servedAt(path: string) {
  const [file_path, filename] = splitPath(path);
  return { file_path, filename };
}

/** The record of an NGO in a list. */
export const ngoRecord = ({ id, owner, name, about, address1, address2, cover }: Ngo) => ({
  id,
  user_id: owner,
  name,
  about,
  address1,
  address2,
  ...servedAt(cover),
});

/**
 * An unknown type gives an empty name instead of an error.
 */
export const typeName = (ngo: Ngo) => ngoTypes.find(({ id }) => id === ngo.type)?.name ?? '';

const partsOf = <Row extends Part>(table: Table<Row>, { id }: Ngo) =>
  table.rows.filter(({ ngo }) => ngo === id);

/**
 * The ids of members and pictures go out with them because the removing handlers ask for them.
 * Certificates have no id.
 */
export const ngoDetails = (ngo: Ngo) => ({
  ...ngoRecord(ngo),
  ngo_type: typeName(ngo),
  work_details: ngo.work_details,
  fund_taken: ngo.fund_taken,
  fund_given: ngo.fund_given,
  phone: ngo.phone,
  country_code: ngo.country_code,
  member: partsOf(ngoMembers, ngo).map(({ id, name }) => ({ id, name })),
  gallery: partsOf(galleries, ngo).map(({ id, path }) => ({ id, ...servedAt(path) })),
  certificate: ngo.certificates.map(servedAt),
});
