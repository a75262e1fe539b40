/*
 * Loads the list that `question` asks for and shows it as a grid below a search field. The search
 * only narrows the products that are already loaded, so typing sends no request. `Loaded` gets the
 * narrowed list together with the failure state, and its retry runs the same load again.
 */
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { Loaded } from '@/components/status/Loaded';
import type { Question } from '@/core/connection/request';
import { useLoad } from '@/core/hooks/useLoad';
import type { ProductList } from '@/core/records/shop';

import { openProduct } from '../products';
import { useProductSearch } from '../wordStartSearch';
import { ProductGrid } from './ProductGrid';

interface ProductsPageProps {
  heading: string;
  question: Question<ProductList>;
  /** Opens with the cursor in the search field. */
  searching?: boolean;
}

/** A list of products with a search field. */
export function ProductsPage({ heading, question, searching = false }: ProductsPageProps) {
  const { data, failed, reload } = useLoad(question);
  // Before the products are there, `shown` stays null. That differs from an empty array, which
  // means that no product matches the text.
  const { search, onChangeSearch, shown } = useProductSearch(data && data.products);
  return (
    <Page
      header={
        <SearchHeader
          text={search}
          onType={onChangeSearch}
          placeholder="Search here.."
          maxLength={null}
          autoFocus={searching}
        />
      }
    >
      <Loaded
        value={shown}
        failed={failed}
        failedText="The products could not be loaded."
        onRetry={reload}
      >
        {(found) => <ProductGrid heading={heading} products={found} onOpen={openProduct} />}
      </Loaded>
    </Page>
  );
}
