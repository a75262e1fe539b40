/*
 * Answers the app's requests about the collections in which a member keeps saved posts: listing,
 * creating, renaming and deleting them, and reading the posts inside. The handlers that change
 * something first look up the post or collection, then check a new name with faultOf, and write
 * last, so a refusal leaves everything as it was. Posts reach the app through postRecord, built
 * for the member who asks.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { type Post, POST_GONE, postFor } from './posts.ts';
import { countsOf, postRecord } from './records.ts';
import {
  addCollection,
  type Collection,
  collectionNamed,
  collectionOf,
  collectionsOf,
  latestCollectionOf,
  removeCollection,
  save,
  savedBy,
} from './saves.ts';

/**
 * Counted in UTF-16 units after trimming: 50 pass, 51 are refused, and an emoji can use up two or
 * more.
 */
const LONGEST = 50;
const GONE = 'This collection is no longer there.';

/** Checks the name of a collection. Returns the fault if there is one. */
function faultOf(name: string, member: Member, own?: Collection): string | undefined {
  if (!name) return 'Enter collection name.';
  if (name.length > LONGEST) return `A collection's name has at most ${LONGEST} characters.`;
  // A match that is `own` is no clash. Without that exception, a collection could not be saved
  // under the name it already has.
  const other = collectionNamed(member, name);
  if (other && other !== own) return `You already have a collection "${name}".`;
}

/**
 * Takes the first file with a thumbnail, in the order of the posts. Files with an empty thumbnail
 * are skipped, and the result is '' if none has one.
 */
const pictureOf = (posts: Post[]) =>
  posts.flatMap(({ files }) => files).find(({ thumbnail }) => thumbnail)?.thumbnail ?? '';

const records = (posts: Post[], member: Member) => posts.map((post) => postRecord(post, member));

export const collections: Area = {
  paths: {
    'api/getcollections': forMember(({ member }) => {
      const latest = latestCollectionOf(member);
      return done(
        collectionsOf(member).map((collection) => {
          const posts = savedBy(member, collection);
          return {
            id: collection.id,
            collection: collection.name,
            select: collection.id === latest ? 1 : 0,
            image: pictureOf(posts),
            count: posts.length,
          };
        }),
      );
    }),

    'api/createcollection': forMember(({ member, fields }) => {
      const post = postFor(member, fields.post_id);
      if (!post) return refused(POST_GONE);
      const name = (fields.collection ?? '').trim();
      // A name that exists already is welcome here: `known` is passed as `own`, so faultOf accepts
      // it, and the post goes into that collection instead of a second one with the same name.
      const known = collectionNamed(member, name);
      const fault = faultOf(name, member, known);
      if (fault) return refused(fault);
      save(post, member, known ?? addCollection(member, name));
      return done(countsOf(post, member));
    }),

    'api/createCollectionWithoutPostId': forMember(({ member, fields }) => {
      const name = (fields.collection ?? '').trim();
      // No `own` is given, so here an existing name is refused.
      const fault = faultOf(name, member);
      if (fault) return refused(fault);
      return done({ id: addCollection(member, name).id });
    }),

    'api/updateCollection': forMember(({ member, fields }) => {
      const collection = collectionOf(member, fields.collection_id);
      if (!collection) return refused(GONE);
      const name = (fields.collection ?? '').trim();
      const fault = faultOf(name, member, collection);
      if (fault) return refused(fault);
      collection.name = name;
      return done();
    }),

    'api/deleteCollection': forMember(({ member, fields }) => {
      const collection = collectionOf(member, fields.id);
      if (!collection) return refused(GONE);
      removeCollection(collection);
      return done();
    }),

    'api/getCollectionPosts': forMember(({ member, fields }) => {
      const collection = collectionOf(member, fields.collection_id);
      if (!collection) return refused(GONE);
      const post = records(savedBy(member, collection), member);
      return done({ collection_name: collection.name, post });
    }),

    'api/getsavedlatest3Posts': forMember(({ member }) =>
      done({ post: records(savedBy(member).slice(0, 3), member) }),
    ),

    'api/getsavedallPosts': forMember(({ member }) =>
      done({ post: records(savedBy(member), member) }),
    ),
  },
};
