/*
 * Keeps the members' wishlists as rows that pair a member with a product. Requests to change a
 * list look up the product first and then the existing wish, and the list itself is put together
 * from the member's rows and the current product records.
 */
import { done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { type Product, productById, productNamed, productRecord } from './products.ts';
import { notFound, said } from './replies.ts';

interface Wish {
  id: number;
  owner: number;
  product: number;
}

const wishes = new Table<Wish>();

export const wishOf = (member: Member, { id }: Product) =>
  wishes.rows.find(({ owner, product }) => owner === member.id && product === id);

/**
 * Doesn't look for an existing wish. Callers have to check with `wishOf` first, as
 * `changeWishlist` does, or the product is listed twice.
 */
export const wishFor = (member: Member, { id }: Product) =>
  wishes.add({ owner: member.id, product: id });

/**
 * Adds a product to the wishlist if `request` is 1, and removes it if it is 0. A repeated request changes
 * nothing.
 */
export const changeWishlist = forMember(({ member, fields }) => {
  const { request, product_id, product_price_id } = fields;
  const product = productNamed(product_id, product_price_id);
  if (!product) return refused('We no longer have this product.');
  const wish = wishOf(member, product);
  if (request === '1') {
    if (!wish) wishFor(member, product);
    return said('Added to your wishlist.');
  }
  if (request !== '0') return refused('Please say whether to add or to remove it.');
  if (wish) wishes.remove(wish);
  return said('Removed from your wishlist.');
});

export const wishlist = forMember(({ member }) => {
  const own = wishes.newestFirst.filter(({ owner }) => owner === member.id);
  if (own.length === 0) return { ...notFound('Your wishlist is empty.'), wishlist: [] };
  return done('', {
    wishlist: own.map(({ id, product: productId }) => {
      const product = productById(productId);
      const { vendor_id } = product;
      // `id` has to follow the spread: it replaces the product's id with that of the wish, and
      // `product_id` carries the former.
      return { ...productRecord(product), id, product_id: productId, vendor_id };
    }),
  });
});
