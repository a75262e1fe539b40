import { ApiList } from '@/core/connection/ApiList';
import { allProducts } from '@/core/records/shop';

import { ProductsPage } from './components/ProductsPage';

const everything = {
  path: ApiList.All_PRODUCTS_URL,
  reads: allProducts,
  plain: true,
  quiet: false,
};

/** Everything that the shop sells. */
export const AllProductsSearch = () => (
  <ProductsPage heading="All Products" question={everything} />
);
