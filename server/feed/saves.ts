import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { type Post, postFor } from './posts.ts';

export interface Collection {
  id: number;
  owner: number;
  name: string;
}

interface Save {
  id: number;
  member: number;
  post: number;
  /** Null for a post that was saved without a collection. */
  collection: number | null;
}

const collections = new Table<Collection>();
const saves = new Table<Save>();

export const collectionsOf = (member: Member) =>
  collections.rows.filter(({ owner }) => owner === member.id);

export const collectionOf = (member: Member, id: unknown) =>
  collectionsOf(member).find((collection) => String(collection.id) === String(id));

export const collectionNamed = (member: Member, name: string) =>
  collectionsOf(member).find((collection) => collection.name === name);

export const addCollection = (member: Member, name: string): Collection =>
  collections.add({ owner: member.id, name });

/** Removes a collection. Its posts stay saved. */
export function removeCollection(collection: Collection) {
  collections.remove(collection);
  saves.rows.forEach((save) => {
    if (save.collection === collection.id) save.collection = null;
  });
}

const saveOf = (post: Post, member: Member) =>
  saves.rows.find((save) => save.member === member.id && save.post === post.id);

export const isSaved = (post: Post, member: Member) => saveOf(post, member) !== undefined;

export function unsave(post: Post, member: Member) {
  const known = saveOf(post, member);
  if (known) saves.remove(known);
}

export function save(post: Post, member: Member, collection?: Collection) {
  unsave(post, member);
  saves.add({ member: member.id, post: post.id, collection: collection?.id ?? null });
}

/** The posts that a member has saved, or only those in one collection, the last saved first. */
export const savedBy = (member: Member, collection?: Collection): Post[] =>
  saves.newestFirst
    .filter((entry) => entry.member === member.id)
    .filter((entry) => !collection || entry.collection === collection.id)
    .flatMap((entry) => postFor(member, entry.post) ?? []);

/** The id of the collection in which the member has last saved a post. */
export const latestCollectionOf = (member: Member) =>
  saves.newestFirst.find((entry) => entry.member === member.id && entry.collection)?.collection;
