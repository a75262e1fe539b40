import type { StoreProductDetail } from '@/core/records/shop';

// The server's words for a product without sizes, and for a size without colours.
const NO_SIZE = 'No size';
const NO_COLOUR = 'None';

/** The text for a size or colour. It is empty if the product has only one. */
export const chosenText = (value = '') => ([NO_SIZE, NO_COLOUR].includes(value) ? '' : value);

/** The chosen size and colour; empty as long as nothing is chosen. */
export interface Choice {
  size: string;
  color: string;
}
export const NOTHING: Choice = { size: '', color: '' };

/** The sizes and colours of a product, and what is known about the chosen variant. */
export function variantOf({ productdels, sizesarr }: StoreProductDetail, choice: Choice) {
  const hasSizes = sizesarr[0]?.size !== NO_SIZE;
  const size = hasSizes ? sizesarr.find((one) => one.size === choice.size) : sizesarr[0];
  const colors = size?.color ?? [];
  const isPlain = colors[0]?.color === NO_COLOUR;
  const color = isPlain ? undefined : colors.find((one) => one.color === choice.color);
  const stock = isPlain ? size?.availqty : color?.qty;

  /** The size and colour as the server names them. */
  const variant = { size: size?.size ?? NO_SIZE, color: color?.color ?? NO_COLOUR };
  const isInCart = productdels.selected_p_size.some(
    (inCart, line) =>
      inCart === variant.size && productdels.selected_p_color[line] === variant.color,
  );

  return {
    sizes: hasSizes ? sizesarr : null,
    colors: isPlain ? [] : colors,
    variant,
    isInCart,
    soldOut: stock !== undefined && stock <= 0 ? soldOutText(hasSizes, !!color) : null,
    fault: faultOf(),
  };

  /**
   * Why the variant can't be added to the cart, or null. The server checks the stock of sizes without
   * colours.
   */
  function faultOf() {
    if (hasSizes && !size) return 'Please select available size';
    if (isPlain) return null;
    if (!color && productdels.colors?.length !== 0) return 'Please select available color';
    return stock === undefined || stock <= 0 ? 'This item is currently out of stock' : null;
  }
}

function soldOutText(hasSizes: boolean, hasColour: boolean) {
  if (!hasSizes) return 'This Product Is Out Of Stock';
  return hasColour ? 'This combination is Out of Stock' : 'This Size Is Out Of Stock';
}
