import {
  asItCame,
  filled,
  id,
  list,
  number,
  type Of,
  optional,
  record,
  type Shape,
  text,
} from './shape';

// Amounts are texts here: they show as the server writes them.

/** A product as lists show it. Its pictures lie in the shop's own folder of the server. */
const listed = {
  /** The product in one price; the detail asks for both. */
  pp_id: asItCame,
  product_name: text,
  image_1: text,
  sale_price: text,
  mrp: text,
  /** The discount. */
  percentage: text,
};
const storeProduct = record({ id, ...listed });
export interface StoreProduct extends Of<typeof storeProduct> {}

/** A wished product; the wish has an id of its own. */
export const wishlistEntry = record({ id, product_id: id, vendor_id: asItCame, ...listed });
export interface WishlistEntry extends Of<typeof wishlistEntry> {}

/** A row of the shop's front page. */
const storeSection = record({
  name: text,
  /** What the page with all of them asks for. */
  cat_type: text,
  data: list<StoreProduct>(storeProduct),
});
export interface StoreSection extends Of<typeof storeSection> {}

export const storeDashboard = record({
  category_products: optional(
    record({
      art: optional<StoreSection>(storeSection),
      articals: optional<StoreSection>(storeSection),
      ebook: optional<StoreSection>(storeSection),
      accessories: optional<StoreSection>(storeSection),
    }),
  ),
});
export interface StoreDashboard extends Of<typeof storeDashboard> {}

/** Not a number where the server doesn't say: then it decides by itself. */
const pieces: Shape<number> = { read: number.read, empty: NaN };

/** How many pieces of a size there are in a colour; "None" where it has no colours. */
const storeColorStock = record({ color: text, qty: pieces, code: text });
interface StoreColorStock extends Of<typeof storeColorStock> {}

/** "No size" where the product has none. */
const storeSizeStock = record({
  size: text,
  availqty: pieces,
  color: list<StoreColorStock>(storeColorStock),
});
interface StoreSizeStock extends Of<typeof storeSizeStock> {}

const productFact = record({ key: text, value: text });

/** One text stands for a list of one. */
const texts: Shape<string[]> = {
  read: (given) => (text.read(given) ? [String(given)] : list(text).read(given)),
  empty: [],
};

export const storeProductDetail = record({
  productdels: record({
    id,
    ...listed,
    vendor_id: asItCame,
    images: list(text),
    /** "1" once it is wished for. */
    wishlist_status: text,
    /** What is in the cart: the nth size and the nth colour are those of one line. */
    selected_p_size: texts,
    selected_p_color: texts,
    /** Empty where nobody has to choose one. */
    colors: optional(list(text)),
    s_description: text,
    description: text,
    logistics: text,
  }),
  specifications_arr: list(productFact),
  sizesarr: list<StoreSizeStock>(storeSizeStock),
  similar_products: list<StoreProduct>(storeProduct),
});
export interface StoreProductDetail extends Of<typeof storeProductDetail> {}

/** The products of the whole shop, or of one section. */
export const allProducts = record({
  imageBaseUrl: text,
  products: list<StoreProduct>(storeProduct),
});
export interface ProductList extends Of<typeof allProducts> {}

/** A line of the cart: a product in one size and colour. A change of it names these as they came. */
const cartLine = record({
  cart_id: id,
  product_id: id,
  pp_id: optional(id),
  vendor_id: optional(id),
  qty: number,
  /** How many there are in the shop, if it says so. */
  allqty: optional(number),
  size: optional(text),
  color: optional(text),
  image_1: text,
  product_name: text,
  total_mrp: text,
  total_sale_price: text,
  percentage: text,
});
export interface CartLine extends Of<typeof cartLine> {}

const sums = {
  total_mrp: text,
  total_saleprice: text,
  delivery_charges: text,
  total_payable: asItCame,
};
/** What an order costs. */
export const checkoutSums = record(sums);
export interface CheckoutSums extends Of<typeof checkoutSums> {}

export const cartSummary = record({ cartlst: list<CartLine>(cartLine), ...sums });
export interface CartSummary extends Of<typeof cartSummary> {}

export const deliveryAddress = record({
  id,
  name: text,
  mobile: text,
  /** Flat, house or building. */
  address: text,
  /** Street or area. */
  town: text,
  city: text,
  state: text,
  pin: text,
  landmark: text,
  /** "1": a home; anything else: an office. */
  address_type: text,
  /** 1: where the cart is sent. */
  default_address: number,
});
export interface DeliveryAddress extends Of<typeof deliveryAddress> {}

/** An item of an order: a product in one size and colour. */
const storeOrderLine = record({
  order_id: id,
  /** The line keeps the id that it had in the cart. */
  cart_id: id,
  product_id: text,
  pp_id: text,
  image_1: text,
  product_name: text,
  description: text,
  size: text,
  order_status: number,
  /** When it last changed, and when it came to be as it is now. */
  modified_date: text,
  status_date: text,
  delivery_date: text,
  cart_qty: number,
  cart_mrp: text,
  cart_sale_price: text,
  /** What was paid for it. */
  car_final_price: text,
  payment_method: text,
});
export interface StoreOrderLine extends Of<typeof storeOrderLine> {}

/** An order with one of its items. */
export const storeOrder = record({
  id,
  order_date: text,
  total_payable: text,
  delivery_charges: text,
  add_name: text,
  add_mobile: text,
  address: text,
  add_town: text,
  add_city: text,
  state_name: text,
  add_pin: text,
  landmark: text,
  /** From which whoever cancels chooses. */
  cancel_reason: list(text),
  details: filled(list<StoreOrderLine>(storeOrderLine)),
});
export interface StoreOrder extends Of<typeof storeOrder> {}

/** All orders of a member, as far as their items go. They lie beside the `data` of other replies. */
export const allOrders = record({
  orders_data: list(record({ details: list<StoreOrderLine>(storeOrderLine) })),
  /** Comes before the paths of the pictures. */
  base_url: text,
});
export interface AllOrders extends Of<typeof allOrders> {}
