/*
 * Puts the shop together as one area: its first data, its news, and a table that maps request
 * paths to handlers. The handlers written here serve the browsing of products, and look up cart
 * lines and wishes to complete the details of a product. Those for addresses, cart and orders are
 * spread into the same table, where a later entry would replace an earlier one with the same path.
 */
import { type Area, done, forMember } from '../frame.ts';
import { addressPaths } from './addresses.ts';
import { cartOf, cartPaths } from './cart.ts';
import { orderNews, orderPaths } from './orders.ts';
import {
  type Product,
  productDetail,
  productNamed,
  productRecord,
  productsIn,
  type Section,
} from './products.ts';
import { notFound } from './replies.ts';
import { seedShop } from './seed.ts';
import { sectionNames } from './texts.ts';
import { changeWishlist, wishlist, wishOf } from './wishes.ts';

/** How many products of a section the shop's first page shows. */
const SHOWN = 8;

/**
 * The host is taken from the request, so the address of the pictures begins with the name under
 * which the app has just reached the server.
 */
const listOf = (products: Product[], host: string) =>
  done({ products: products.map(productRecord), imageBaseUrl: `http://${host}/shop/` });

const sectionRecord = (section: Section) => ({
  name: sectionNames[section],
  cat_type: section,
  data: productsIn(section).slice(0, SHOWN).map(productRecord),
});

/** The shop. The addresses of its pictures begin with `shop/`. */
export const shop: Area = {
  seed: seedShop,
  news: orderNews,

  paths: {
    'shop/api/dashboard': forMember(() => {
      const sections = Object.keys(sectionNames) as Section[];
      const category_products = Object.fromEntries(
        sections.map((section) => [section, sectionRecord(section)]),
      );
      return done('', { category_products });
    }),

    'shop/api/allProducts': forMember(({ headers }) => listOf(productsIn(), headers.host)),

    'shop/api/allCategoryProduct': forMember(({ fields, headers }) => {
      const found = productsIn(fields.cat_type ?? '');
      return found.length > 0 ? listOf(found, headers.host) : notFound('There is nothing here.');
    }),

    'shop/api/singleProductDetails': forMember(({ member, fields }) => {
      const product = productNamed(fields.product_id, fields.pp_id);
      if (!product) return notFound('We no longer have this product.');
      // A product can fill several lines, one for each combination of size and colour, so this is
      // a list.
      const inCart = cartOf(member).filter((line) => line.product === product.id);
      const isWished = wishOf(member, product) !== undefined;
      return done('', { product_detail: productDetail(product, { inCart, isWished }) });
    }),

    'shop/api/addTowishlist': changeWishlist,
    'shop/api/user_wishlist': wishlist,
    ...addressPaths,
    ...cartPaths,
    ...orderPaths,
  },
};
