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

// Amounts of money are texts, and are shown as the server writes them.

/** A product in a list. Its pictures are in the shop's own folder on the server. */
const listed = {
  /** The id of one of the product's prices. The product's page needs it besides the product's id. */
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

/** A product on the wishlist; `id` belongs to the entry, not to the product. */
export const wishlistEntry = record({ id, product_id: id, vendor_id: asItCame, ...listed });
export interface WishlistEntry extends Of<typeof wishlistEntry> {}

/** A section of the shop's front page. */
const storeSection = record({
  name: text,
  /** The code with which the page of the whole section is requested. */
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

/** The number of pieces in stock; NaN if the server doesn't tell it. It then checks each order itself. */
const pieces: Shape<number> = { read: number.read, empty: NaN };

/** The stock of a size in one colour. The colour is "None" if the product has no colours. */
const storeColorStock = record({ color: text, qty: pieces, code: text });
interface StoreColorStock extends Of<typeof storeColorStock> {}

/** The stock of a size. The size is "No size" if the product has no sizes. */
const storeSizeStock = record({
  size: text,
  availqty: pieces,
  color: list<StoreColorStock>(storeColorStock),
});
interface StoreSizeStock extends Of<typeof storeSizeStock> {}

const productFact = record({ key: text, value: text });

/** A list of texts. The server can also send a single text instead. */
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
    /** "1" if the product is on the wishlist. */
    wishlist_status: text,
    /** The sizes and the colours that are in the cart. Those at the same index belong together. */
    selected_p_size: texts,
    selected_p_color: texts,
    /** Empty if the member doesn't have to choose a colour. */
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

/** All products of the shop or of a section. */
export const allProducts = record({
  imageBaseUrl: text,
  products: list<StoreProduct>(storeProduct),
});
export interface ProductList extends Of<typeof allProducts> {}

/** A line of the cart: a product in one size and colour. To change the line, send both back unchanged. */
const cartLine = record({
  cart_id: id,
  product_id: id,
  pp_id: optional(id),
  vendor_id: optional(id),
  qty: number,
  /** The number of pieces in stock, if the server tells it. */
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
/** The amounts of an order, such as its total. */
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
  /** "1": home, anything else: office. */
  address_type: text,
  /** 1 if orders are sent to this address. */
  default_address: number,
});
export interface DeliveryAddress extends Of<typeof deliveryAddress> {}

const orderItem = {
  product_id: text,
  pp_id: text,
  image_1: text,
  product_name: text,
  description: text,
  size: text,
  order_status: number,
  /** The day that the list of orders shows. For an item on its way, it is the day of arrival. */
  modified_date: text,
  /** When the item got its present status. */
  status_date: text,
  delivery_date: text,
  cart_qty: number,
  cart_mrp: text,
  cart_sale_price: text,
  /** The amount that was paid. */
  car_final_price: text,
  payment_method: text,
};
/** An item of an order: a product in one size and colour. */
const storeOrderItem = record(orderItem);
export interface StoreOrderItem extends Of<typeof storeOrderItem> {}

/** An item in the list of all orders, with the ids that open its page. */
const storeOrderLine = record({
  order_id: id,
  /** The id that the item had in the cart. */
  cart_id: id,
  ...orderItem,
});
export interface StoreOrderLine extends Of<typeof storeOrderLine> {}

/** An order with a single one of its items. */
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
  /** The reasons that members can choose from when they cancel. */
  cancel_reason: list(text),
  details: filled(list<StoreOrderItem>(storeOrderItem)),
});
export interface StoreOrder extends Of<typeof storeOrder> {}

/** The items of all orders of a member. The reply has them beside its `data`, not in it. */
export const allOrders = record({
  orders_data: list(record({ details: list<StoreOrderLine>(storeOrderLine) })),
  /** The address that the paths of the pictures belong to. */
  base_url: text,
});
export interface AllOrders extends Of<typeof allOrders> {}
