export { AllProductsSearch } from './AllProductsSearch';
export { ProductDetail } from './ProductDetail';
export { StoreMain } from './StoreMain';
export { StoreViewAll } from './StoreViewAll';
export { WishList } from './WishList';
