/*
 * Shows `ProductsPage` with its search for the whole range.
 */
import { ApiList } from '@/core/connection/ApiList';
import { allProducts } from '@/core/records/shop';

import { ProductsPage } from './components/ProductsPage';

/**
 * Built once outside the component, so each render passes the same object.
 */
const everything = {
  path: ApiList.All_PRODUCTS_URL,
  reads: allProducts,
  urlencoded: true,
};

/** All products of the shop. */
export const AllProductsSearch = () => (
  <ProductsPage searching heading="All Products" question={everything} />
);
