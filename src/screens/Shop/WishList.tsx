/*
 * Shows the member's wishlist as a grid with the number of entries in the header, and lets entries
 * be opened or removed. Grid and count read the same loaded data, and a removal changes them only
 * through a reload.
 */
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { LiveText } from '@/components/text/LiveText';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { outlastDoublePress, useTask } from '@/core/hooks/useTask';
import { list, record } from '@/core/records/shape';
import { type WishlistEntry, wishlistEntry } from '@/core/records/shop';

import { NoRecordFoundComponent } from './components/NoRecordFoundComponent';
import { ProductGrid } from './components/ProductGrid';
import { openProduct } from './products';
import { wish } from './wishes';

const wishes = record({ wishlist: list<WishlistEntry>(wishlistEntry) });

/** The member's wishlist. */
export function WishList() {
  const { data, failed, reload } = useLoad({
    path: ApiList.USER_WISHLIST_URL,
    reads: wishes,
    whole: true,
    mayBeNone: true,
    urlencoded: true,
  });
  const { busy, run } = useTask();

  // Anything but 'done' leaves the list as it is. The reload is awaited, so the task stays busy
  // until the new list has been asked for and answered.
  async function remove(entry: WishlistEntry) {
    const answer = await ask(wish(entry, false));
    if (answer.kind !== 'done') return;
    showToast(answer.reply.message);
    await reload();
  }
  // The count waits for data, so no number shows before the first load. An entry names its product
  // by product_id, which openProduct expects as id.
  return (
    <Page title="Wishlist" actions={data && <Count of={data.wishlist.length} />} busy={busy}>
      <Loaded
        value={data}
        failed={failed}
        failedText="Your wishlist could not be loaded."
        onRetry={reload}
      >
        {({ wishlist }) =>
          wishlist.length > 0 ? (
            <ProductGrid
              products={wishlist}
              onOpen={({ product_id: id, pp_id }) => openProduct({ id, pp_id })}
              onUnwish={(entry) => void run(() => outlastDoublePress(remove(entry)))}
            />
          ) : (
            <NoRecordFoundComponent />
          )
        }
      </Loaded>
    </Page>
  );
}

/**
 * One gives '1 item' and two give '2 Items'.
 */
const Count = ({ of: count }: { of: number }) => (
  <LiveText role="status" style={CommonStyle.fontRegular14White}>
    {`${count} ${count < 2 ? 'item' : 'Items'}`}
  </LiveText>
);
