import { goods } from '../media/index.ts';
import { Table } from '../table.ts';
import { amountText, percentOff } from './amounts.ts';
import { colourCodes, NO_COLOUR, NO_SIZE, productTexts, sectionNames } from './texts.ts';

export type Section = keyof typeof sectionNames;

/** The stock of a product in one size and colour. */
export interface Variant {
  size: string;
  color: string;
  left: number;
}

export interface Product {
  id: number;
  /** The id of its price. Requests contain it together with the id of the product. */
  pp_id: number;
  vendor_id: number;
  section: Section;
  name: string;
  brand: string;
  /** In hundredths, as is the list price. */
  price: number;
  listPrice: number;
  /** Relative to `shop/` on this server. */
  images: string[];
  summary: string;
  description: string;
  facts: [key: string, value: string][];
  variants: Variant[];
}

const products = new Table<Product>();

/** The price ids begin here, to reveal code that confuses them with the ids of products. */
const FIRST_PRICE = 501;
const SIMILAR = 6;

export function seedProducts() {
  const brands = [...new Set(productTexts.map(({ brand }) => brand))];
  productTexts.forEach(({ picture, prices, stock, ...text }, index) => {
    const [price, listPrice = price] = prices;
    products.add({
      ...text,
      pp_id: FIRST_PRICE + index,
      vendor_id: brands.indexOf(text.brand) + 1,
      price: price * 100,
      listPrice: listPrice * 100,
      images: goods.find(({ name }) => name === picture)!.files,
      variants: Object.entries(stock).flatMap(([size, colours]) =>
        Object.entries(colours).map(([color, left]) => ({ size, color, left })),
      ),
    });
  });
}

export const productById = (id: number) => products.get(id)!;

/** Finds the product of a request. Older links contain no price id. */
export function productNamed(id: unknown, priceId?: unknown): Product | undefined {
  const product = products.get(id);
  return !priceId || product?.pp_id === Number(priceId) ? product : undefined;
}

export const productsIn = (section?: string) =>
  products.rows.filter((product) => !section || product.section === section);

export const variantOf = ({ variants }: Product, size = NO_SIZE, color = NO_COLOUR) =>
  variants.find((variant) => variant.size === size && variant.color === color);

const priceRecord = ({ id, pp_id, name, price, listPrice }: Product) => ({
  id,
  pp_id,
  product_name: name,
  sale_price: amountText(price),
  mrp: amountText(listPrice),
  percentage: percentOff(price, listPrice),
});

/** The record of a product in a list. */
export const productRecord = (product: Product) => ({
  ...priceRecord(product),
  brand_name: product.brand,
  image_1: product.images[0],
});

function sizesOf({ variants }: Product) {
  const sizes = Map.groupBy(variants, ({ size }) => size);
  return [...sizes].map(([size, colours]) => ({
    size,
    availqty: colours.reduce((sum, { left }) => sum + left, 0),
    color: colours.map(({ color, left }) => ({
      color,
      qty: left,
      code: colourCodes[color],
    })),
  }));
}

/** Other products of the same section, beginning with the next one in the list. */
function similarTo({ id, section }: Product) {
  const others = productsIn(section).filter((other) => other.id !== id);
  const next = others.findIndex((other) => other.id > id);
  return (next > 0 ? [...others.slice(next), ...others.slice(0, next)] : others).slice(0, SIMILAR);
}

/** The record for the page of a product. `inCart` contains the variants in the member's cart. */
export function productDetail(
  product: Product,
  { inCart, isWished }: { inCart: Pick<Variant, 'size' | 'color'>[]; isWished: boolean },
) {
  const { vendor_id, images, summary, description, facts, variants } = product;
  const colours = new Set(variants.map(({ color }) => color));
  colours.delete(NO_COLOUR);
  return {
    productdels: {
      ...productRecord(product),
      vendor_id,
      images,
      wishlist_status: isWished ? '1' : '0',
      // The sizes and colours at the same position belong together.
      selected_p_size: inCart.map(({ size }) => size),
      selected_p_color: inCart.map(({ color }) => color),
      colors: [...colours],
      s_description: summary,
      description,
      logistics: 'at your door',
    },
    specifications_arr: facts.map(([key, value]) => ({ key, value })),
    sizesarr: sizesOf(product),
    similar_products: similarTo(product).map(productRecord),
  };
}
