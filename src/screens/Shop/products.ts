import type { Id } from '@/core/records/shape';
import type { StoreProduct } from '@/core/records/shop';
import { push } from '@/navigation/open';

/** Where a picture of the shop lies on the server. */
export const shopPicture = (path: string) => path && `shop/${path}`;

/** What a product's card shows. */
export const cardOf = (product: Omit<StoreProduct, 'id'>) => ({
  image: shopPicture(product.image_1),
  des: product.product_name,
  price: product.sale_price,
  mrp: product.mrp,
  offPercent: product.percentage,
});

/** Opens a product above whatever is open, be it another one. */
export const openProduct = ({ id, pp_id }: { id: Id; pp_id?: Id }) =>
  push('ProductDetail', { productId: id, productPriceId: pp_id });
