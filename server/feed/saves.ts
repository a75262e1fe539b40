import type { Member } from '../members.ts';
import { type Post, postFor } from './posts.ts';

export interface Collection {
  id: number;
  owner: number;
  name: string;
}

interface Save {
  member: number;
  post: number;
  /** Null for a post that was saved without a collection. */
  collection: number | null;
}

let collections: Collection[] = [];
/** Newest first. */
let saves: Save[] = [];
let lastId = 0;

export function forgetSaves() {
  collections = [];
  saves = [];
  lastId = 0;
}

export const collectionsOf = (member: Member) =>
  collections.filter(({ owner }) => owner === member.id);

export const collectionOf = (member: Member, id: unknown) =>
  collectionsOf(member).find((collection) => String(collection.id) === String(id));

export const collectionNamed = (member: Member, name: string) =>
  collectionsOf(member).find((collection) => collection.name === name);

export function addCollection(member: Member, name: string): Collection {
  const collection = { id: ++lastId, owner: member.id, name };
  collections.push(collection);
  return collection;
}

/** Its posts stay saved, without a collection. */
export function removeCollection({ id }: Collection) {
  collections = collections.filter((collection) => collection.id !== id);
  saves.forEach((save) => {
    if (save.collection === id) save.collection = null;
  });
}

export const isSaved = (post: Post, member: Member) =>
  saves.some((save) => save.member === member.id && save.post === post.id);

export function unsave(post: Post, member: Member) {
  saves = saves.filter((save) => save.member !== member.id || save.post !== post.id);
}

export function save(post: Post, member: Member, collection?: Collection) {
  unsave(post, member);
  saves.unshift({ member: member.id, post: post.id, collection: collection?.id ?? null });
}

/** The posts that a member saved, the latest first: all of them or those of one collection. */
export const savedBy = (member: Member, collection?: Collection): Post[] =>
  saves
    .filter((entry) => entry.member === member.id)
    .filter((entry) => !collection || entry.collection === collection.id)
    .flatMap((entry) => postFor(member, entry.post) ?? []);

/** Where the member saved a post last. */
export const latestCollectionOf = (member: Member) =>
  saves.find((entry) => entry.member === member.id && entry.collection)?.collection;
