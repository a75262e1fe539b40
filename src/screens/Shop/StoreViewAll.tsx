/*
 * Turns the section type from the route into a question for ProductsPage, which gets the section's
 * name as its heading.
 */
import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { allProducts, type ProductList } from '@/core/records/shop';
import type { ScreenProps } from '@/navigation/routes';

import { ProductsPage } from './components/ProductsPage';

const section = {
  path: ApiList.All_CATEGORY_PRODUCT_URL,
  reads: allProducts,
  mayBeNone: true,
  urlencoded: true,
};

/** All products of a section. */
export const StoreViewAll = ({ route }: ScreenProps<'StoreViewAll'>) => {
  const { cat_type, cat_name } = route.params;
  // Setting quiet inside the typed object keeps 'refusals' a literal; in the untyped constant it
  // would widen to string.
  const question: Question<ProductList> = { ...section, fields: { cat_type }, quiet: 'refusals' };
  return <ProductsPage heading={cat_name} question={question} />;
};
