import { ApiList } from '@/core/connection/ApiList';
import { allProducts } from '@/core/records/shop';
import type { ScreenProps } from '@/navigation/routes';

import { ProductsPage } from './components/ProductsPage';

const section = {
  path: ApiList.All_CATEGORY_PRODUCT_URL,
  reads: allProducts,
  mayBeNone: true,
  plain: true,
};

/** All products of a section. */
export const StoreViewAll = ({ route }: ScreenProps<'StoreViewAll'>) => {
  const { cat_type, cat_name } = route.params;
  return <ProductsPage heading={cat_name} question={{ ...section, fields: { cat_type } }} />;
};
