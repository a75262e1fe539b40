import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

import { people } from './media/index.ts';

export interface Member {
  id: number;
  full_name: string;
  email: string;
  phone: string;
  country_code: string;
  /** Salt and hash; "" for those who sign in by code. */
  password: string;
  signsInBy: 'password' | 'otp';
  active: boolean;
  /** The registration step that comes next; 0 when it is complete. */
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
/** Hashing is slow on purpose; the samples share one password and so one hash. */
const samplePassword = hashPassword(SAMPLE_PASSWORD);

const FAMILY = [
  'Okafor',
  'Lindqvist',
  'Moreau',
  'Castillo',
  'Nowak',
  'Mensah',
  'Haddad',
  'Fischer',
];
// prettier-ignore
const GIVEN = [
  'Grace', 'Samuel', 'Miriam', 'Peter', 'Esther', 'Luke', 'Naomi', 'Joel', 'Lydia', 'Thomas',
  'Hannah', 'Caleb', 'Priya', 'Mateo', 'Ingrid', 'Kofi', 'Sofia', 'Elias', 'Clara', 'Noah',
  'Amara', 'Jonas', 'Leah', 'Tobias', 'Selma', 'Isaac', 'Marta', 'Andrew', 'Joy', 'Philip',
  'Rosa', 'Simon', 'Eunice', 'David', 'Irene', 'Victor', 'Paula', 'Nathan', 'Ada', 'Felix',
  'Teresa', 'Gideon', 'Helena', 'Oscar', 'Judith', 'Adam', 'Nina', 'Stephen', 'Vera', 'Mark',
  'Agnes', 'Levi', 'Olivia', 'Hugo', 'Maya', 'Emil', 'Sarah', 'Bruno', 'Ines', 'Jacob',
];

/** People whom Anna doesn't know yet. */
const NEIGHBOURS = [
  'Ebba Lund',
  'Martin Weiss',
  'Salome Abebe',
  'George Stavros',
  'Noemi Silva',
  'Haruto Tanaka',
  'Rahel Tesfaye',
  'Pablo Reyes',
  'Greta Vogel',
  'Yusuf Demir',
  'Linnea Holm',
  'Matthias Brandt',
  'Dora Kovacs',
  'Ivan Petrov',
];

export interface FriendRequest {
  from: number;
  to: number;
  /** UTC */
  created_date: string;
}

export let members: Member[] = [];
/** Pairs of friends, each written once with the smaller id first. */
export let friendships = new Set<string>();
/** Requests that wait for an answer, newest first. */
export let friendRequests: FriendRequest[] = [];
/** Who has blocked whom: the blocker's id, then the other's. */
export let blocks = new Set<string>();

/** A time as the server writes it. */
export const utcText = (time = Date.now()) =>
  new Date(time).toISOString().slice(0, 19).replace('T', ' ');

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

export const memberById = (id: number | string) =>
  members.find((member) => member.id === Number(id));

export const memberByEmail = (email: string) =>
  members.find((member) => member.email === email.trim().toLowerCase());

const pair = (a: number, b: number) => (a < b ? `${a}-${b}` : `${b}-${a}`);
export const areFriends = (a: number, b: number) => friendships.has(pair(a, b));
export const befriend = (a: number, b: number) => void friendships.add(pair(a, b));
export const unfriend = (a: number, b: number) => void friendships.delete(pair(a, b));
export const friendsOf = (id: number) =>
  members.filter((member) => member.id !== id && areFriends(id, member.id));

export const block = (by: number, other: number) => void blocks.add(`${by}-${other}`);
export const unblock = (by: number, other: number) => void blocks.delete(`${by}-${other}`);
/** Whether one of the two has blocked the other. */
export const areApart = (a: number, b: number) =>
  blocks.has(`${a}-${b}`) || blocks.has(`${b}-${a}`);

export function addMember(given: Partial<Member> & Pick<Member, 'full_name' | 'email'>): Member {
  const id = Math.max(0, ...members.map((member) => member.id)) + 1;
  const member: Member = {
    id,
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
    joined_date: new Date().toISOString().slice(0, 10),
    referral_code: randomBytes(4).toString('hex').toUpperCase(),
    referredBy: null,
    ...given,
  };
  members.push(member);
  return member;
}

export function seedMembers() {
  members = [];
  friendships = new Set();
  blocks = new Set();
  const sample = (full_name: string, more: Partial<Member> = {}) =>
    addMember({
      full_name,
      email: `${full_name.split(' ')[0].toLowerCase()}@vellora.test`,
      password: samplePassword,
      profile_image: people[members.length % people.length],
      joined_date: `20${20 + (members.length % 6)}-0${1 + (members.length % 9)}-12`,
      phone: String(9000000000 + members.length),
      dob: `19${70 + (members.length % 28)}-0${1 + (members.length % 9)}-17`,
      gender: 2 - (members.length % 2),
      ...more,
    });

  const anna = sample('Anna Berg', {
    bio: 'Sings in the choir, bakes for everyone.',
    work: 'Primary school teacher',
    gender: 2,
    referral_code: 'ANNA2024',
  });
  const daniel = sample('Daniel Osei', {
    bio: 'Youth group on Fridays.',
    work: 'Carpenter',
    gender: 1,
  });
  const ruth = sample('Ruth Keller', { bio: 'New in town.', gender: 2 });
  sample('Visitor', { password: '', signsInBy: 'otp', profile_image: '' });
  GIVEN.forEach((name, index) => sample(`${name} ${FAMILY[index % FAMILY.length]}`));

  befriend(anna.id, daniel.id);
  members.slice(4).forEach((member, index) => {
    befriend(anna.id, member.id);
    if (index % 3 === 0) befriend(daniel.id, member.id);
    if (index % 7 === 0) befriend(ruth.id, member.id);
  });

  const friends = friendsOf(anna.id);
  const neighbours = NEIGHBOURS.map((name) => sample(name));
  neighbours.forEach((member, index) => {
    friends.slice(index, index + (index % 5)).forEach(({ id }) => befriend(id, member.id));
  });
  friendRequests = neighbours.slice(6, 9).map(({ id }, index) => ({
    from: id,
    to: anna.id,
    created_date: utcText(Date.now() - (index * 30 + 2) * 3600_000),
  }));
}
