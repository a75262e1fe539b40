import type { Id } from '@/core/records/shape';
import type { StoreProduct } from '@/core/records/shop';
import { push } from '@/navigation/open';

/** The path of a shop picture on the server. */
export const shopPicture = (path: string) => path && `shop/${path}`;

/** The properties of a product's card. */
export const cardOf = (product: Omit<StoreProduct, 'id'>) => ({
  image: shopPicture(product.image_1),
  des: product.product_name,
  price: product.sale_price,
  mrp: product.mrp,
  offPercent: product.percentage,
});

/** Opens a product on top of the current screen, even if that shows another product. */
export const openProduct = ({ id, pp_id }: { id: Id; pp_id?: Id }) =>
  push('ProductDetail', { productId: id, productPriceId: pp_id });
