export { AllProductsSearch } from './AllProductsSearch';
export { ProductDetail } from './ProductDetail';
export { StoreMain } from './StoreMain';
export { StoreViewAll } from './StoreViewAll';
export { TrackOrder } from './TrackOrder';
export { WishList } from './WishList';
