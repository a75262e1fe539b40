import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

import { portraitOf, scenes } from './media/index.ts';
import { people, type Person } from './people.ts';
import { Table } from './table.ts';
import { dateText } from './times.ts';

export interface Member {
  id: number;
  full_name: string;
  email: string;
  phone: string;
  country_code: string;
  /** The salt and the hash; "" for guests, who sign in with a code. */
  password: string;
  signsInBy: 'password' | 'otp';
  active: boolean;
  /** The next step of the registration; 0 if the registration is complete. */
  step: number;
  profile_image: string;
  background_image: string;
  gender: number;
  dob: string;
  bio: string;
  work: string;
  address: string;
  faith: string;
  relationship: number;
  looking_for: number;
  joined_date: string;
  referral_code: string;
  referredBy: number | null;
}

const SAMPLE_PASSWORD = 'blessed1';
/** All sample members have the same password, so the slow hashing runs only once. */
const samplePassword = hashPassword(SAMPLE_PASSWORD);

/** The sample members whose names `npm start` shows for signing in, with some data of their own. */
const trialMembers: Record<string, Partial<Member>> = {
  'Anna Berg': { bio: 'Sings in the choir, bakes for everyone.', referral_code: 'ANNA2024' },
  'Daniel Osei': { bio: 'Youth group on Fridays.' },
  'Ruth Keller': { bio: 'New in town.' },
};

export const members = new Table<Member>();

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32).toString('hex')}`;
}

export function isPassword(member: Member, password: string): boolean {
  const [salt, hash] = member.password.split(':');
  if (!salt || !hash) return false;
  return timingSafeEqual(
    scryptSync(password, Buffer.from(salt, 'hex'), 32),
    Buffer.from(hash, 'hex'),
  );
}

export const memberById = members.get;

/** The form in which email addresses and phone numbers are stored and compared. */
export const tidy = (contact = '') => contact.trim().toLowerCase();

/** Finds a member by email address. An empty address finds nobody: deleted accounts have one. */
export function memberByEmail(email: string): Member | undefined {
  const wanted = tidy(email);
  return wanted ? members.rows.find((member) => member.email === wanted) : undefined;
}

/** Finds a sample member by first name. */
export const sampleNamed = (name: string) => memberByEmail(`${name}@vellora.test`)!;

/** Whether this is one of the `trialMembers`. */
export const isForTrial = ({ full_name }: Member) => full_name in trialMembers;

/**
 * Whether other members can see this one. They can't see guests, unfinished registrations and inactive
 * accounts.
 */
export const isPresent = ({ active, step, signsInBy }: Member) =>
  active && step === 0 && signsInBy === 'password';

/** The same for an id. True for the posts of guests, whose author id is 0. */
export function isHere(id: number): boolean {
  const member = memberById(id);
  return !member || isPresent(member);
}

const blank: Omit<Member, 'id'> = {
  full_name: '',
  email: '',
  phone: '',
  country_code: '91',
  password: '',
  signsInBy: 'password',
  active: true,
  step: 0,
  profile_image: '',
  background_image: '',
  gender: 0,
  dob: '',
  bio: '',
  work: '',
  address: '',
  faith: '',
  relationship: 0,
  looking_for: 0,
  joined_date: '',
  referral_code: '',
  referredBy: null,
};

export const addMember = (given: Partial<Member> & Pick<Member, 'full_name' | 'email'>): Member =>
  members.add({
    ...blank,
    joined_date: dateText(),
    referral_code: randomBytes(4).toString('hex').toUpperCase(),
    ...given,
  });

/** Deletes the data of a member, but not the row: other tables may still refer to its id. */
export const eraseMember = (member: Member) => Object.assign(member, blank, { active: false });

const emailOf = (name: string) => `${name.split(' ')[0].toLowerCase()}@vellora.test`;

const wideScenes = scenes.filter(({ width, height }) => width > height);

/** Adds a sample member, with the password of all sample members. */
export const addSample = ({ name, gender, birthday, town, work }: Person, index: number): Member =>
  addMember({
    full_name: name,
    email: emailOf(name),
    password: samplePassword,
    profile_image: portraitOf(name),
    // Every fifth member has no background picture.
    background_image: index % 5 ? wideScenes[index % wideScenes.length].image : '',
    gender,
    dob: birthday,
    address: town,
    work,
    phone: String(9000000000 + index),
    joined_date: `20${20 + (index % 6)}-0${1 + (index % 9)}-12`,
    ...trialMembers[name],
  });

export function seedMembers() {
  people.forEach(addSample);
  const password = samplePassword;
  addMember({ full_name: 'Visitor', email: emailOf('Visitor'), signsInBy: 'otp' });
  addMember({
    full_name: 'Martha Lindqvist',
    email: emailOf('Martha'),
    password,
    active: false,
  });
}
